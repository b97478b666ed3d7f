using System.Numerics;

namespace Game.Tests.Cards;

/// <summary>What a player's finger does to the tiles of the card grid.</summary>
public sealed class CardTileTests : GridTest
{
    private readonly List<string> asked = [];

    public CardTileTests() => Grid.SetHandler(tile => Answer("drop", tile), tile => Answer("tap", tile), tile => Answer("start", tile));

    private PageEventHandlerResult NextAnswer { get; set; }

    [Theory]
    [InlineData(30, 10, "card")]
    [InlineData(-30, 10, "card")]
    [InlineData(10, 30, "pages")]
    [InlineData(30, 30, "pages")]
    public void TheFirstStepDecidesWhetherTheCardOrThePagesMove(int x, int y, string moved)
    {
        Fill(40);
        Grid.SetCurrentPage(1);
        Frames(10);
        float before = Grid.dragPage.LocalPosition.Y;
        Press(Tile(18), new Vector2(x, y), new Vector2(30, 40), new Vector2(0, 30));

        bool isOut = World.Root.GetAll<UICardPageItem>().Exists(tile => tile.Object.GetInParents<ZfUICursor>() != null);
        bool havePagesMoved = MathF.Abs(Grid.dragPage.LocalPosition.Y - before) > 40;
        Assert.Equal((moved == "card", moved == "pages"), (isOut, havePagesMoved));

        Release();
        Assert.Equal(moved == "card" ? ["start 18", "drop 18"] : [], asked);
        Assert.True(Grid.dragPage.On);
        Assert.Equal(1, Tile(18).card.image!.Alpha);
    }

    [Fact]
    public void TheDropHandlerKnowsWhichTileIsDragged()
    {
        Fill(4);
        UICardPageItem? dragged = null;
        Grid.dropHandler = _ =>
        {
            dragged = Grid.CurDraggingItem;
            return default;
        };

        Press(Tile(2), new Vector2(30, 0), new Vector2(30, 0));
        Release();

        Assert.Same(Tile(2), dragged);
        Assert.Null(Grid.CurDraggingItem);
    }

    [Theory]
    [InlineData(1, 5, 2)] // 150 pixels a second
    [InlineData(1, 3, 1)]
    [InlineData(1, -5, 0)]
    [InlineData(0, -5, 0)]
    [InlineData(3, 5, 3)]
    public void ALightFlickTurnsOnePage(int from, int lastStep, int expected)
    {
        Fill(40);
        Grid.SetCurrentPage(from);
        Frames(10);
        Press(Tiles.First(), new Vector2(0, 25 * Math.Sign(lastStep)), new Vector2(0, lastStep));
        Release();
        Frames(10);
        Assert.Equal(expected, Grid.GetCurPage());
    }

    [Fact]
    public void TheWheelTurnsPages()
    {
        Fill(40);
        Touch(PlaceOf(Tile(5)), false);
        foreach (float notches in new[] { -1, -0.5f, -0.5f, -1, 1 })
        {
            Pointer.Scroll(notches);
            Host.Step();
        }

        Assert.Equal(2, Grid.GetCurPage());
    }

    [Theory]
    [InlineData(PageEventHandlerResultId.NOTHING, null, "1 2 3")]
    [InlineData(PageEventHandlerResultId.DELETE, null, "1 3 -")]
    [InlineData(PageEventHandlerResultId.DELETE_CALM, null, "1 3 -")]
    [InlineData(PageEventHandlerResultId.ADD, 70, "70 1 2")]
    [InlineData(PageEventHandlerResultId.REPLACE, 70, "70 1 3")]
    public void ADropDoesWhatTheScreenAnswers(PageEventHandlerResultId answer, int? card, string expected)
    {
        Fill(3, UICardPage.ResetRareType.Reset);
        object? value = card == null ? null : new DeckItemVO { gid = card.Value, baseId = 1, star = 2000 };
        NextAnswer = new PageEventHandlerResult(answer, new SimpleEventArgs(value));
        Press(Tile(2), new Vector2(40, 0));
        Release();
        Frames(10);
        Assert.StartsWith(expected, Shown);
    }

    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)] // the screen refuses
    [InlineData(false, true, false)] // a grid without marks
    public void AMarkNeedsTheScreensConsent(bool hasMarks, bool consents, bool expected)
    {
        Fill(3);
        Grid.isShowMarkButton = hasMarks;
        Grid.markCardHandler = (_, _) => new PageEventHandlerResult(consents ? PageEventHandlerResultId.MARK : PageEventHandlerResultId.NOTHING);
        NextAnswer = new PageEventHandlerResult(PageEventHandlerResultId.MARK, new SimpleEventArgs(true));
        Host.Tap(PlaceOf(Tile(2)));
        Assert.Equal(expected, Tile(2).IsMarked);

        // A marked card can neither be tapped nor dragged.
        Host.Tap(PlaceOf(Tile(2)));
        Press(Tile(2), new Vector2(40, 0));
        Release();
        Assert.Equal(expected ? ["tap 2"] : ["tap 2", "tap 2", "start 2", "drop 2"], asked);
    }

    [Fact]
    public void ADragThatComesBackIsNoTap()
    {
        Fill(3);
        Press(Tile(2), new Vector2(30, 0), new Vector2(-30, 0));
        Release();
        Assert.Equal(["start 2", "drop 2"], asked);
    }

    [Theory]
    [InlineData("destroyed")]
    [InlineData("hidden")]
    [InlineData("filled")]
    public void ADragEndsWithItsTileAndTheNextOneWorks(string end)
    {
        Fill(3);
        Press(Tile(2), new Vector2(40, 0));
        switch (end)
        {
            case "destroyed": Grid.Object.DestroyNow(); break;
            case "hidden": Grid.SetActive(false); break;
            case "filled": Grid.SetPageContents([new DeckItemVO { gid = 8 }, new DeckItemVO { gid = 9 }], 0); break;
        }

        Frames(3);
        Release();
        Assert.Equal(["start 2"], asked);

        var next = end == "destroyed" ? ShowGrid() : Grid;
        next.SetActive(true);
        next.SetHandler(tile => Answer("drop", tile), null, null);
        next.SetPageContents(Cards(1), 0);
        Frames(3);
        Press(next.FindItemById(1)!.Get<UICardPageItem>()!, new Vector2(40, 0));
        Release();
        Assert.Equal(["start 2", "drop 1"], asked);
        Assert.True(next.dragPage.On);
    }

    [Fact]
    public void AnUnlockedCardLosesItsLockByItself()
    {
        var cards = Cards(2);
        cards[0].lock_state = 2;
        cards[0].unlock_countdown = 30;
        Grid.SetPageContents(cards, 0);
        Host.Step(29);
        Assert.True(Tile(1).lockSymbol!.Active);
        Host.Step(2);
        Assert.False(Tile(1).lockSymbol!.Active);
        Assert.Equal(Color.White, Tile(1).card.image!.Color);
    }

    private PageEventHandlerResult Answer(string asks, UICardPageItem tile)
    {
        asked.Add($"{asks} {tile.GetInnerData()!.gid}");
        return asks == "start" ? default : NextAnswer;
    }
}
