namespace Game.Tests.Cards;

public sealed class CardGridTests : GridTest
{
    [Fact]
    public void AFewTilesAFrameAreFilledAndThePageOnShowComesFirst()
    {
        var filled = new List<int>();
        Grid.OnSetItemContent = (item, _) => filled.Add(item?.data?.gid ?? 0);
        Grid.SetPageContents(Cards(13), 0);

        List<int> counts = [filled.Count];
        for (int i = 0; i < 3; i++)
        {
            Host.Step();
            counts.Add(filled.Count);
        }

        Assert.Equal([1, 4, 7, 10], counts);
        Frames(10);
        Assert.Equal([.. Enumerable.Range(1, 13), .. Enumerable.Repeat(0, 11)], filled);
        Assert.Equal(2, Grid.dragPage.MaxPageNum);

        // What was filled before it came on show isn't filled again.
        filled.Clear();
        Grid.SetCurrentPage(1);
        Frames(10);
        Assert.Equal("13 - - - - - - - - - - -", Shown);
        Assert.Empty(filled);
    }

    [Fact]
    public void AResetEndsOnTheFirstPage()
    {
        Fill(40);
        Grid.SetCurrentPage(2);
        Grid.SetPageContents(Cards(40), 2, UICardPage.ResetRareType.Reset);
        Assert.Equal(0, Grid.GetCurPage());
    }

    [Fact]
    public void APageThatIsUsedAgainOffersNoCardOfTheOneBefore()
    {
        Fill(5 * TilesOnPage);
        Grid.SetCurrentPage(4);
        var offered = Grid.dragPage.Object.GetAll<UICardPageItem>().Select(tile => tile.GetInnerData()?.gid);
        Assert.DoesNotContain(offered, gid => gid <= TilesOnPage);
    }

    [Theory]
    [InlineData("a new list")]
    [InlineData("another order")]
    [InlineData("a filter")]
    public void AChangeReachesThePagesBesideTheOneOnShow(string change)
    {
        Fill(3 * TilesOnPage, UICardPage.ResetRareType.Reset);
        Grid.SetCurrentPage(1);
        Frames(20);
        switch (change)
        {
            case "a new list": Grid.SetPageContents(Cards(3 * TilesOnPage).FindAll(card => card.gid != 20), 0, UICardPage.ResetRareType.Reset); break;
            case "another order": Grid.ReSort("star", desc1: false, toTheFirst: true); break;
            default: Grid.ClanSort(null, new SimpleEventArgs(1)); break;
        }

        // Filling takes some frames, and a tap may come before.
        Assert.All(Grid.dragPage.Object.GetAll<UICardPageItem>(), tile =>
            Assert.True(tile.GetData() is not { } item || Grid.curItemsVo!.Contains(item)));
        Frames(20);
        Grid.SetCurrentPage(1);
        Frames(20);
        Assert.Equal(string.Join(' ', Grid.curItemsVo!.Skip(TilesOnPage).Take(TilesOnPage).Select(item => item.data!.gid)), Shown);
    }

    [Fact]
    public void AnEmptyGridHasOnePageAndAPageStaysWhenAsked()
    {
        Fill(0);
        Assert.Equal(1, Grid.dragPage.MaxPageNum);

        Fill(30);
        Grid.SetCurrentPage(2);
        Grid.SetPageContents(Cards(30), 5);
        Assert.Equal(2, Grid.GetCurPage());
        Grid.SetPageContents(Cards(30), 0);
        Assert.Equal(0, Grid.GetCurPage());
    }

    [Fact]
    public void FiltersAddUpAndAResetListForgetsThem()
    {
        Fill(6, UICardPage.ResetRareType.Reset);
        Grid.ClanSort(null, new SimpleEventArgs(1));
        Grid.RareSort(null, new SimpleEventArgs(5));
        Frames(10);
        Assert.StartsWith("2 5 - -", Shown);

        Grid.SetPageContents(Cards(6), 0, UICardPage.ResetRareType.ResetAsCache);
        Assert.Equal(2, Grid.GetCurrentVoCount());
        Grid.SetPageContents(Cards(6), 0, UICardPage.ResetRareType.Reset);
        Assert.Equal(6, Grid.GetCurrentVoCount());
    }

    [Theory]
    [InlineData("none")]
    [InlineData("stars")]
    [InlineData("clan")]
    [InlineData("gender")]
    [InlineData("owned")]
    public void ARemovedCardStaysAwayWhateverFilterWasOn(string filter)
    {
        Fill(9, UICardPage.ResetRareType.Reset);
        Grid.IsOwnedHandler = family => family == 2;
        var choice = new SimpleEventArgs(filter switch { "stars" => 5, "gender" => 2, _ => 1 });
        switch (filter)
        {
            case "stars": Grid.RareSort(null, choice); break;
            case "clan": Grid.ClanSort(null, choice); break;
            case "gender": Grid.GenderSort(null, choice); break;
            case "owned": Grid.OwnedSort(null, choice); break;
        }

        Frames(10);
        var tile = Tile(2);
        Grid.DeleteItem(tile.GetData()!);
        Assert.NotEqual(2, tile.GetInnerData()?.gid);

        Grid.ResetSort(null, new SimpleEventArgs(0));
        Frames(10);
        Assert.Equal("1 3 4 5 6 7 8 9 - - - -", Shown);
    }

    [Fact]
    public void AddedAndReplacedCardsTakeTheirPlaceInTheOrder()
    {
        Fill(3, UICardPage.ResetRareType.Reset);
        Grid.AddItem(new UICardPageItemVO(new DeckItemVO { gid = 50, id = 50, baseId = 1, star = 2000 }));
        Frames(10);
        Grid.ReplaceItem(Tile(1).GetData()!, new UICardPageItemVO(new DeckItemVO { gid = 60, id = 60, baseId = 1, star = 1 }));
        Frames(10);
        Assert.StartsWith("50 2 3 60 -", Shown);
    }

    [Fact]
    public void ACardIsFoundOnItsPage()
    {
        Fill(30);
        Assert.Null(Grid.FindSlotObject(99));
        Assert.Equal(0, Grid.GetCurPage());

        Assert.Same(Tile(1).Object, Grid.PingFirstItem());
        Grid.FindSlotObject(28);
        Frames(20);
        Assert.Equal(2, Grid.GetCurPage());
        Assert.Same(Tile(28).Object, Grid.FindItemById(28));
        Assert.Null(Grid.PingFirstItem());
    }

    [Fact]
    public void WhatChangedWhileTheGridWasHiddenIsSeen()
    {
        Fill(3);
        Grid.SetActive(false);
        Tile(2).GetInnerData()!.lock_state = 1;
        Grid.SetItemMarked(new DeckItemVO { gid = 3 }, true);
        Grid.SetActive(true);
        Frames(3);
        Assert.Equal((true, true), (Tile(2).lockSymbol!.Active, Tile(3).markButton!.Active));
    }
}
