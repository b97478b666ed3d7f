using System.Numerics;
using Game.Tests.Ui;

namespace Game.Tests.Cards;

/// <summary>The strip of cards of which the leftmost one is large; its cells are 100 wide.</summary>
public sealed class CardPickerTests : UiTest
{
    private readonly CardPicker picker;
    private readonly ScrollPanel panel;
    private readonly List<string> heard = [];

    public CardPickerTests()
    {
        picker = Show<CardPicker>("""
            <CardPicker>
              <ZfUICursor/>
              <ScrollPanel size="600 300" clip="Hard" scale="1 0 0">
                <UICardGrid field="grid" anchor="Left" at="-450 0" cellWidth="100" paddingPixels="500">
                  <Sprite field="paddingPrefab" template="true" spriteName="white" size="500 10"/>
                </UICardGrid>
              </ScrollPanel>
              <part view="Views/CardStripTile" field="cardListItemPrefab" template="true"/>
            </CardPicker>
            """);
        panel = picker.GetInChildren<ScrollPanel>()!;
        picker.grid.focusingHandler += (_, card) => heard.Add($"focus {GidOf((ViewObject)card.data!)}");
        picker.grid.snapHandler += (_, _) => heard.Add("rest");
        picker.dragStartHandler += (_, tile) => heard.Add($"out {((CardListItem)tile.data!).data!.gid}");
        picker.dragDropHandler += (_, drop) => heard.Add($"drop on {((List<object?>)drop.data!)[1] ?? "nothing"}");
        picker.UpdateCardList([.. Enumerable.Range(1, 30).Select(gid => new DeckItemVO { gid = gid, id = gid, star = gid % 7 })]);
        Frames(2);
    }

    [Theory]
    [InlineData(0, "1:2 2:1 3:1", "")]
    [InlineData(50, "1:1.5 2:1.5 3:1", "")]
    [InlineData(51, "1:1.49 2:1.51 3:1", "focus 2")]
    [InlineData(120, "1:1 2:1.8 3:1.2", "focus 2")]
    public void CardsGrowOnTheirWayToTheFront(float scrolled, string sizes, string focus)
    {
        panel.Press(true);
        panel.MoveRelative(new Vector3(-scrolled, 0, 0));
        Host.Step();
        Assert.Equal(sizes, string.Join(' ', picker.grid.elements.Take(3).Select(card => $"{GidOf(card)}:{card.LocalScale.X:0.##}")));
        Assert.Equal(focus, string.Join(' ', heard));
    }

    [Fact]
    public void LetGoTheStripEasesToTheCardInFocusAndTellsOnce()
    {
        var rest = panel.LocalPosition;
        panel.Press(true);
        panel.MoveRelative(new Vector3(-340, 0, 0));
        Host.Step();
        panel.Press(false);
        Host.Step(4);
        Assert.Equal(-300, panel.LocalPosition.X - rest.X, 1f);
        Assert.Equal(["focus 4", "rest"], heard);
    }

    [Fact]
    public void ACardIsBroughtToTheFrontAtOnce()
    {
        picker.FocusOnIndex(30);
        picker.FocusOnIndex(-1);
        Frames(5);
        Assert.Empty(heard);

        var last = picker.PingItem(30)!;
        Host.Step(1);
        Assert.Equal((2, "focus 30"), (last.LocalScale.X, string.Join(' ', heard)));
        Assert.True(picker.grid.elements.Count(card => card.Active) < 10);

        picker.ReSort("star", true, null, true);
        Assert.Equal([6, 13, 20, 27], picker.grid.elements.Take(4).Select(GidOf));
        picker.UpdateCardList(null);
        Assert.Empty(picker.grid.elements);
    }

    [Theory]
    [InlineData(10, 30, "out 2|drop on nothing")]
    [InlineData(30, 10, "")]
    public void OnlyADragUpwardsTakesACardOut(int x, int y, string expected)
    {
        var place = Pointer.Camera!.ToScreen(picker.grid.elements[1].Position);
        foreach (var way in (Vector2[])[default, new(x, y), new(x, y + 250)])
        {
            Pointer.Feed(place + way, true);
            Host.Step();
        }

        Pointer.Feed(place + new Vector2(x, y + 250), false);
        Frames(2);
        Assert.Equal(expected, string.Join('|', heard.Where(line => line[0] is 'o' or 'd')));
        Assert.False(panel.isPressDown);
        Assert.True(picker.grid.elements[1].Get<CardListItem>()!.CanScroll);
    }

    private static int GidOf(ViewObject card) => card.Get<CardListItem>()!.data!.gid;
}
