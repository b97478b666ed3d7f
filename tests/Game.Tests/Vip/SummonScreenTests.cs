using LocalServer.Players;
using LocalServer.Vip.Ladder;

namespace Game.Tests.Vip;

public sealed class SummonScreenTests : ClientTest
{
    private static GachaPanelView Offers => World.Root.GetAll<GachaPanelView>(hiddenToo: true)[0];

    private static string Top => Model<ModuleStackProxy>()!.PeekModule();

    [Theory]
    [InlineData("1,10", "gems=300", 1000, 0, "gems 900")]
    [InlineData("0,10", "gems=300", 1000, 0, "gems 3000!")]
    [InlineData("1,10", "friendPoint=10 gems=300", 650, 30, "friendPoint 30, gems 600")]
    [InlineData("0,3", "friendPoint=10 gems=300", 0, 10, "friendPoint 10, gems 600!")]
    [InlineData("1,1", "friendPoint=10", 0, 5, "friendPoint 10!")]
    public void APressAddsUpWhatThePlayerCanPay(string times, string costs, int gems, int points, string expected)
    {
        var offer = new GachaItemVO
        {
            keepTimes = times,
            cost = [.. costs.Split(' ').Select(cost => cost.Split('=')).Select(cost => new GachaCostVO { costType = cost[0], costCount = cost[1] })],
        };
        var tally = SummonCost.Tally(offer, type => type == "gems" ? gems : points);
        Assert.Equal(expected, string.Join(", ", tally.Select(cost => $"{cost.Type} {cost.Total}{(cost.IsShort ? "!" : "")}")));
    }

    [Fact]
    public void ASingleSummonAfterABoardKeepsItsRetry()
    {
        OpenAt(3, player => player.Give(Goods.Item(4, 6)));
        Summon(3);
        Game.WaitFor("Summon again");
        LeaveReveal();

        OpenAt(2);
        Summon(2);
        Game.Step(3);
        Game.Tap(World.Root.GetAll<GetNewCardView>()[0].CardObject);
        Game.Step(2);
        Game.Tap("Swap this card");
        Game.Tap("OK");

        // The profile of the card that is gone must not come back.
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GET_NEW_CARD);
        LeaveReveal();
        Assert.Equal(ApplicationFacade.MODULE_GACHA, Top);
    }

    [Fact]
    public void ACardThatIsSwappedFromThePartyEditorMakesWayForTheNewOne()
    {
        OpenAt(2);
        Summon(2);
        LeaveReveal();
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(1);
        Send(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO());
        Game.Step(1);
        int[] before = [.. DeckProxy.cardMap.Keys];
        var card = DeckProxy.cardMap[before.Max()];
        Send(ApplicationFacade.SHOW_CARD_BROWSER, card);
        Game.Step(2);
        Game.Tap("Swap this card");
        Game.Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GET_NEW_CARD);
        LeaveReveal();

        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, Top);
        int[] offered = [.. World.Root.GetAll<NewDeckEditPanelView>()[0].cardPage.itemsVo!.Select(item => item.data!.gid)];
        Assert.DoesNotContain(card.gid, offered);
        Assert.Single(offered.Except(before));
    }

    [Fact]
    public void ARetryReplacesTheCardInTheMiddleOfTheSummary()
    {
        OpenAt(4);
        Summon(4);
        LeaveReveal();
        var summary = World.Root.GetAll<GachaSummary>()[0];
        var best = (DeckItemVO)summary.focusData!;

        Game.Tap("Swap this card");
        Game.Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GET_NEW_CARD);
        LeaveReveal();

        Assert.Equal(Utils.IntToString(best.id), Assert.Single(Sent("GachaService.doVipGachaRetry"))["cardId"]);
        Assert.NotEqual(best.gid, ((DeckItemVO)summary.focusData!).gid);
        Assert.Equal(10, summary.cardList.itemsList.Count);
        Game.WaitFor("VIP swaps left: 0");
    }

    [Fact]
    public void OnlyASummonsOwnCardsCanBeSwapped()
    {
        OpenAt(4);
        Summon(4);
        LeaveReveal();
        var summary = World.Root.GetAll<GachaSummary>()[0];
        Assert.True(summary.vipRetryPanel.Shown);

        Open(ApplicationFacade.MODULE_CARD_ENHANCE);
        Open(ApplicationFacade.MODULE_HOME);
        Game.Step(1);
        GachaSummaryExtension.ShowGachaSummary([1, 2]);
        LeaveReveal();
        Assert.Equal((2, false), (summary.cardList.itemsList.Count, summary.vipRetryPanel.Shown));
    }

    [Fact]
    public void AMarkedCardOutlastsANewListAndTravelsWithTheSummon()
    {
        OpenAt(2);
        Game.Tap(Row(2).Object.FindDeep("ChooseTarget")!);
        Game.Step(1);
        var tile = World.Root.GetAll<UICardPageItem>().First(tile => tile.GetInnerData() is { star: 8 } && Game.CanTouch(tile.Object));
        int wished = tile.GetInnerData()!.id;
        Game.Tap(tile);
        Game.Tap("Wish for it");

        OpenAt(2);
        Summon(2);
        Assert.Equal(Utils.IntToString(wished), Assert.Single(Sent("GachaService.doGacha"))["targetId"]);
    }

    [Fact]
    public void ASecondTapTakesTheMarkOffATarget()
    {
        OpenAt(2);
        Game.Tap(Row(2).Object.FindDeep("ChooseTarget")!);
        Game.Step(1);
        UICardPageItem[] tiles = [.. World.Root.GetAll<UICardPageItem>().Where(tile => tile.GetData() != null && Game.CanTouch(tile.Object)).Take(2)];
        Assert.Equal([true, false], tiles.Select(tile => tile.IsMarked));
        Game.Tap(tiles[1]);
        Assert.Equal([false, true], tiles.Select(tile => tile.IsMarked));
        Game.Step(0.5f);
        Game.Tap(tiles[1]);
        Assert.Equal([false, false], tiles.Select(tile => tile.IsMarked));
        Game.WaitFor(DataStr.getString("gacha.target.none"));
        Game.Tap("Wish for it");
        Game.Step(1);
        Assert.Null(Row(2).data!.targetCardVO);
    }

    [Fact]
    public void WhatIsMissingIsToldWithoutARequest()
    {
        OpenAt(1, player => player.Section<Purse>().Amounts[PlayerValue.FriendPoints] = 5);
        Game.Tap(Row(1).button.button!);
        Game.WaitFor(DataStr.getString("playerInfo.friendPoint.confirmation"));
        Assert.Empty(Sent("GachaService.doGacha"));
    }

    [Fact]
    public void ABoxShowsItsDrawAndLeavesWhenItsTimeIsUp()
    {
        OpenAt(21);
        Summon(21);
        LeaveReveal();
        Game.WaitFor("Cards left: 23");

        Server.Trouble.Change("GachaService.getGacha", reply => reply["gacha"]!.AsArray()[^1]!["count"] = 2);
        Game.Tap("ResetBox");
        Game.Tap("OK");
        Game.WaitFor("Cards left: 24");
        int lists = Sent("GachaService.getGacha").Count;
        Server.Trouble.Delay("GachaService.getGacha", TimeSpan.FromSeconds(2));
        Game.WaitFor(() => !Row(21).Object.Active);
        Game.Step(0.5f);
        Assert.Contains(Offers.Rows, row =>
            row.Object.Active && Bounds.Of(row.Object, Offers.dragPanel.Object) is var box && box.Bottom < Offers.dragPanel.ClipBox.Top - 100);
        Game.WaitFor(() => Sent("GachaService.getGacha").Count > lists);
    }

    [Fact]
    public void WhatABoxBringsBesidesItsCardIsShownOnReturn()
    {
        OpenAt(21);
        Summon(21);
        Model<GachaProxy>()!.AddExtraRewards([QuestRewardNewVO.Of(GDS_TYPE.T_PLAYERINFO, PLAYER_SUBTYPE.ST_GOLD, 5)!]);
        LeaveReveal();
        Game.WaitFor(() => Model<GachaProxy>()!.extraRewards == null);
    }

    [Fact]
    public void RewardsThatWereLeftOpenAreClosedAtTheNextVisitAndOthersFollow()
    {
        for (int visit = 0; visit < 2; visit++)
        {
            OpenAt(21);
            Assert.Empty(World.Root.GetAll<TierGachaRewardDialog>());
            Summon(21);
            Model<GachaProxy>()!.AddExtraRewards([QuestRewardNewVO.Of(GDS_TYPE.T_PLAYERINFO, PLAYER_SUBTYPE.ST_GOLD, 5)!]);
            LeaveReveal();
            Game.WaitFor(() => World.Root.GetAll<TierGachaRewardDialog>().Count > 0);
            Send(ApplicationFacade.MENU_OPTION_GO_HOME);
            Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);
        }
    }

    [Fact]
    public void AnOfferThatEndsOnTheScreenGivesWayToItsNextEdition()
    {
        OpenAt(11);
        Summon(11);
        LeaveReveal();
        Game.WaitFor("Step 2 of 4");
        Game.Tap("OK");

        Server.Skip(3 * LocalServer.Time.Calendar.Day);
        long gems = PlayerInfoProxy.Instance!.GetResourceByName("gems");
        Game.Tap(Row(11).button.button!);
        Game.WaitFor(DataStr.getString("error.10906"));
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor("Step 1 of 4");
        Assert.Equal(gems, PlayerInfoProxy.Instance.GetResourceByName("gems"));
    }

    [Fact]
    public void AnOffersPageReturnsToTheOffers()
    {
        OpenAt(11);
        Server.Trouble.Clear();
        Game.Tap(Row(11).Object.Find("Picture")!);
        Game.WaitFor(DataStr.getString("event.tiers.text"));
        Game.Key(Key.Escape);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GACHA);
    }

    private static GachaItemView Row(int offer) => Offers.Rows.First(row => row.data!.Number == offer);

    /// <summary>As a VIP of level 1.</summary>
    private void OpenAt(int offer, Action<LocalServer.Players.Player>? change = null)
    {
        if (HomeData == null)
        {
            GoHome();
            ChangePlayer(player =>
            {
                player.Give(Goods.Gems(2000));
                player.Section<CardCollection>().Limit += 50;
                VipStanding.Add(player, experience: 1, days: 1);
                change?.Invoke(player);
            });
            Restart();
            WaitForHome();
        }

        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_GACHA, $"Gacha_{offer}"));
        Game.Step(1);
    }

    private void Summon(int offer)
    {
        Game.Tap(Row(offer).button.button!);
        Game.Step(1);
        if (Game.Texts.Contains("OK"))
            Game.Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GET_NEW_CARD);
    }

    private void LeaveReveal()
    {
        for (int taps = 0; taps < 30 && Top == ApplicationFacade.MODULE_GET_NEW_CARD; taps++)
        {
            Game.Key(Key.Escape);
            Game.Step(1);
        }
    }
}
