using System.Numerics;
using LocalServer.Decks;
using LocalServer.Events.DailyChests;
using LocalServer.Events.Donations;
using LocalServer.Events.Festivals;
using LocalServer.Events.Surveys;
using LocalServer.Players;
using LocalServer.Pvp.Runs;
using LocalServer.Rewards;

namespace Game.Tests.Events;

public sealed class EventScreenTests : ClientTest
{
    private static string? TopModule => Model<ModuleStackProxy>()!.PeekModule();

    [Fact]
    public void ARoundGoesOnAfterItsCardWasRevealedAndTheFestivalsEndLeadsHome()
    {
        GoHomeAt("halloween");
        Game.Tap(World.Root.GetAll<HomePanelView>()[0].festivalActivity);
        Game.Step(2);
        for (int flips = 0; flips < 30 && TopModule == ApplicationFacade.MODULE_HALLOWEEN; flips++)
            Flip();
        var wordsBelowCard = new Vector2(Screen.Width / 2, 26);
        Game.Tap(wordsBelowCard);
        Game.Step(3);
        Game.Tap(wordsBelowCard);
        Game.Step(1);

        var board = Assert.Single(World.Root.GetAll<HalloweenView>());
        Assert.Equal((1, true), (board.scrollFocus.focusIndex, Touch));
        Assert.False(board.Object.GetAll<FestivalReward>()[0].isOpposite);
        Assert.Empty(Sent("FestivalGameService.refreshGame"));

        Server.Trouble.Fail("FestivalGameService.playGame", ServerErrorCode.FESTIVAL_OUT_OF_TIME, times: 1);
        Flip();
        Game.Tap("OK");
        WaitForHome();
    }

    [Fact]
    public void TheWinterBoardSlidesOnWithoutBeingLoadedAnew()
    {
        GoHomeAt("christmas");
        Game.Tap(World.Root.GetAll<HomePanelView>()[0].festivalActivity);
        Game.Step(2);
        for (int flips = 0; flips < 30 && TopModule == ApplicationFacade.MODULE_CHRISTMAS; flips++)
            Flip();
        Assert.Equal(ApplicationFacade.MODULE_GET_NEW_CARD, TopModule);
        Model<ItemProxy>()!.BuyItems(UseItemConfirmationVO.apItemID, 1, ShopIndex.Items, "bought");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(3);
        Assert.Equal(ApplicationFacade.MODULE_CHRISTMAS, TopModule);
        Assert.Single(Sent("FestivalGameService.getGameInfo"));
    }

    [Fact]
    public void AWonCardIsTurnedBeforeItsRevealAlsoWhenTheFireTurnsItToo()
    {
        GoHomeAt("christmas");
        Game.Tap(World.Root.GetAll<HomePanelView>()[0].festivalActivity);
        Game.Step(2);
        for (int flips = 0; flips < 30 && TopModule == ApplicationFacade.MODULE_CHRISTMAS; flips++)
        {
            ChangePlayer(player =>
            {
                var board = player.Section<FestivalBoard>();
                (board.Score, board.BurnsUntil) = (FestivalBoard.FullGauge - 1, 0);
            });
            FestivalProxy.Instance!.RequestChristmas();
            Game.Step(1);
            Game.Tap(World.Root.GetAll<FestivalItem>().First(tile => tile.CanBeTapped));
            Game.Step(0.7f);
            Assert.Equal(ApplicationFacade.MODULE_CHRISTMAS, TopModule);
            Game.Step(4);
        }

        Assert.Equal(ApplicationFacade.MODULE_GET_NEW_CARD, TopModule);
    }

    [Fact]
    public void TheFireGoesOutByItselfAlsoAfterARefusedFlip()
    {
        GoHomeAt("christmas");
        Game.Tap(World.Root.GetAll<HomePanelView>()[0].festivalActivity);
        Game.Step(1);
        ChangePlayer(player => player.Section<FestivalBoard>().BurnsUntil = player.Now + 10);
        FestivalProxy.Instance!.RequestChristmas();
        Game.Step(1);
        Assert.Equal(0, Hidden());

        Server.Trouble.Fail("FestivalGameService.playGame", LocalServer.Requests.ErrorCode.NotThere, times: 1);
        Flip();
        Game.Tap("OK");
        Game.Step(10);
        Assert.Equal(7, Hidden());

        static int Hidden() => World.Root.GetAll<FestivalReward>().Count(step => step.isOpposite);
    }

    [Fact]
    public void MaxSparesAllPartiesAndBackLeavesTheBoatAfterAFusion()
    {
        int saved = 0, waiting = 0;
        var picker = BoardTheBoat(player =>
        {
            var collection = player.Section<CardCollection>();
            collection.Limit++;
            player.GiveLoot("cards.1");
            (saved, waiting) = (collection.Gained[0].Gid, collection.Gained[1].Gid);
            player.Section<PartyBook>().Profiles = [new PartyProfile { Deck = [Party.NoCard, saved] }];
            Parties.Keep(player, RunMode.Graded.Key, Party.Of([collection.Gained[1]]));
        });
        ChooseMax();
        Assert.Equal((12, 1), (picker.table.GetFilledSlotNum(), picker.pages.CurrentPage));
        Game.Drag(picker.tray.GetInChildren<UIDraggablePagesClicker>()!, new Vector2(0, -200));
        Game.Step(1);
        Assert.Equal((12, 0), (picker.table.GetFilledSlotNum(), picker.pages.CurrentPage));
        Game.Tap("Fuse");
        Game.Step(1);

        string[] gids = Assert.Single(Sent("CardService.fuseCards"))["gids"]!.Split(',');
        Assert.Equal(12, gids.Length);
        Assert.DoesNotContain(Utils.IntToString(saved), gids);
        Assert.DoesNotContain(Utils.IntToString(waiting), gids);
        Game.Key(Key.Escape);
        WaitForHome();
    }

    [Fact]
    public void AValuableCardGoesAboardOnlyWhenThePlayerSaysSo()
    {
        int valuable = 0;
        var picker = BoardTheBoat(player =>
        {
            var card = player.Section<CardCollection>().Gained[0];
            (valuable, card.SpeedLevel) = (card.Gid, 1);
        });
        ChooseMax();
        Assert.DoesNotContain(valuable, picker.table.GetDeckItemGidList());

        var card = picker.picker.itemsVo!.Find(item => item.data!.gid == valuable)!.data!;
        Game.Carry(picker.picker.PingItemFromAll(card)!.Get<UICardPageItem>()!, Pointer.Camera!.ToScreen(picker.tray.Position));
        Game.WaitFor(DataStr.getString("foil.sell.foilTips"));
        Assert.Contains(valuable, picker.table.GetDeckItemGidList());
        Game.Step(0.5f);
        Game.Tap("Cancel");
        Assert.DoesNotContain(valuable, picker.table.GetDeckItemGidList());
    }

    [Fact]
    public void TheBoatFusesWhatItsFullRowShows()
    {
        var picker = BoardTheBoat();
        ChooseMax();
        picker.pages.SetCurrentPage(0);
        Game.Step(1);
        var row = picker.table.slotList[..6];
        for (int i = 0; i < 5; i++)
        {
            Game.Carry(row[^1], new Vector2(900, 400));
            Game.Step(0.5f);
        }

        Assert.Equal(7, picker.table.GetFilledSlotNum());
        int spared = row[^1].data!.gid;
        Game.Carry(picker.table.slotList[6], Pointer.Camera!.ToScreen(row[^1].Position));
        Game.Step(0.5f);
        var shown = row.ConvertAll(slot => slot.data!.gid);
        Assert.DoesNotContain(spared, shown);

        Game.Tap("Fuse");
        Game.Step(1);
        Assert.Equal(string.Join(',', shown), Assert.Single(Sent("CardService.fuseCards"))["gids"]);
    }

    [Fact]
    public void ACardThatAnotherWindowHasSoldLeavesTheBoatWithTheRefusal()
    {
        var picker = BoardTheBoat();
        ChooseMax();
        int sold = picker.table.GetDeckItemGidList()[0];
        ChangePlayer(player => player.Section<CardCollection>().Cards.RemoveAll(card => card.Gid == sold));
        Game.Tap("Fuse");
        Game.WaitFor(DataStr.getString("error.10916"));
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.WaitFor(() => picker.table.GetFilledSlotNum() == 11);
        Assert.DoesNotContain(picker.picker.itemsVo!, item => item.data!.gid == sold);
    }

    [Theory]
    [InlineData(13, 0, "error.10008")]
    [InlineData(5, 1_000_000, "magicship.few")]
    [InlineData(13, 1_000_000, "magicship.fewplain", 1)]
    public void TheBoatSaysWhyNothingIsChosen(int cards, int gold, string reason, int speedLevel = 0)
    {
        BoardTheBoat(player =>
        {
            player.Section<Purse>().Amounts[PlayerValue.Gold] = gold;
            player.Section<CardCollection>().Gained.Skip(cards).ToList().ForEach(card => card.Locked = true);
            player.Section<CardCollection>().Gained.ForEach(card => card.SpeedLevel = speedLevel);
        });
        foreach (string button in new[] { "One", "MAX", "One" })
        {
            Game.Tap(button);
            Game.WaitFor(DataStr.getString(reason));
            Game.Step(0.5f);
            Game.Tap("OK");
            Game.Step(0.5f);
        }
    }

    [Fact]
    public void ADroppedCardLiesInTheTrayUntilItIsDraggedOut()
    {
        GoHomeAt("boat");
        Send(ApplicationFacade.MODULE_MAGICBOAT);
        Game.Step(1);
        Game.Tap(World.Root.GetAll<SingleCard>()[0]);
        Game.Step(1);
        var picker = World.Root.GetAll<MagicBoatMergeView>()[0];
        var tile = picker.picker.PingFirstItem()!.Get<UICardPageItem>()!;

        Game.Drag(tile, new Vector2(-300, 0));
        Game.Step(1);
        Assert.Equal((1, true, false), (picker.table.GetFilledSlotNum(), tile.IsMarked, picker.mergeButton.isEnabled));
        Game.Drag(picker.table.slotList[0], new Vector2(700, 0));
        Game.Step(1);
        Assert.Equal((0, false), (picker.table.GetFilledSlotNum(), tile.IsMarked));
    }

    [Fact]
    public void AFusionIsReadyAfterTheMachineHasSlept()
    {
        BoardTheBoat();
        ChooseMax();
        Game.Tap(DataStr.getString("magicship.fuse"));
        Game.WaitFor(() => World.Root.GetAll<SingleCard>().Count > 0);
        Game.Step(2);
        Assert.DoesNotContain(DataStr.getString(LocalizationKey.MAGICBOAT_MERGE_GETFUSE), Game.Texts);

        Game.Time.Pass(3600);
        Game.Step(2);

        Assert.Contains(DataStr.getString(LocalizationKey.MAGICBOAT_MERGE_GETFUSE), Game.Texts);
    }

    [Fact]
    public void TheGreyButtonOfAnEmptyDonationPlaceTellsWhatIsMissing()
    {
        GoHomeAt("donation.open");
        Send(DonateCardsMediator.GET_CARDS);
        Game.Step(1);
        var button = World.Root.GetAll<DonateCardItem>()[0].button;
        Assert.False(button.isEnabled);
        Game.Tap(button);
        Game.WaitFor("Choose a card for this place first.");
    }

    [Fact]
    public void ACardIsCompletedAndClaimedInTheRepairList()
    {
        GoHomeAt("donation.repair");
        Send(DonateCardsMediator.GET_CARDS);
        Game.WaitFor(DataStr.getString("error.10940"));
        Game.Step(1);
        var closed = World.Root.GetAll<DonateCardItem>()[0].button;
        Assert.False(closed.isEnabled);
        Game.Tap(closed);
        Game.WaitFor("OK");
        Game.Tap("OK");
        Game.Step(1);
        Send(DonateCardsMediator.SHOW_REFUND_REPAIR);
        Game.Step(1);
        Game.Tap("Complete");
        Game.Tap("OK");
        Game.Step(1);
        Game.Tap(World.Root.GetAll<DonateRepairItem>()[0].Object.FindDeep("Pay")!);
        Game.WaitFor("The card is yours. The town hall thanks you!");
        Assert.Equal(2, Game.Texts.Count(text => text == "Claimed"));
    }

    [Fact]
    public void TheWayToTheRefundsIsThereFromTheEndOfTheDonationsToTheLastRefund()
    {
        const int Card = 90;
        GoHomeAt("donation.open");
        ChangePlayer(player => player.Section<DonationStand>().Cards[0] =
            new DonatedCard { CardId = Card, Gems = 10, Donated = 1, Placed = player.Now, DonationsEnd = player.Now });
        Send(DonateCardsMediator.GET_CARDS);
        Game.Step(1);
        var stand = DonateCardsProxy.Instance;
        Assert.False(IsOffered());

        Game.Time.Pass(stand.Data!.endCountDown - 2);
        Game.Step(5);
        Assert.True(IsOffered());
        stand.RefundCard(Card);
        Game.Step(1);
        Assert.False(IsOffered());

        static bool IsOffered() => MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag(DonateCardsMediator.REFUND_CARD)!.Object.Shown;
    }

    [Fact]
    public void WhoLacksTheGemsForAChestIsToldAndCanAskAgain()
    {
        GoHomeAt("festival.winter");
        ChangePlayer(player =>
        {
            player.Section<ChestCalendar>().LastFreeDay = player.Today;
            player.Pay(Goods.Gems(player.Section<Purse>().Count(player, (int)PlayerValue.Gems)));
        });
        Restart();
        WaitForHome();
        Send(DailyChestMediator.GET_DAILY_CHEST_INFO);
        for (int tries = 1; tries <= 2; tries++)
        {
            Game.Step(1);
            Game.Tap(World.Root.GetAll<DailyChestItem>().First(chest => chest.go_today.Active));
            Game.WaitFor("OK");
            Game.Tap("OK");
            Game.WaitFor("Not enough gems.");
            Game.Tap("OK");
            Assert.Equal(tries, Sent("DailyChestService.claim").Count);
        }
    }

    [Fact]
    public void TheSurveyPaysEachAnswerOnceAndLeavesHomeUsable()
    {
        GoHome();
        ChangePlayer(player => player.Section<Survey>().Due = 1);
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        Send(ApplicationFacade.MODULE_QUESTION, false);
        Game.Step(1);
        Game.Tap("The cards");
        Game.Tap("Commit");
        Game.Step(1);
        Game.Tap("Commit");
        World.Root.GetAll<QuestionnaireView>()[0].Object.Send("OnCommitClick");
        Game.Step(2);

        Assert.Equal(["1", "5"], Sent("UserService.subSurvey").Select(form => form["qId"]));
        Assert.Equal((gems + 100, ApplicationFacade.MODULE_HOME), (PlayerInfoProxy.GetPlayerInfo()!.gems, TopModule));
    }

    [Theory]
    [InlineData(20, 5_000, 1_300, 600, 2)]
    [InlineData(20, 5_000, 1_205, 600, 1)]
    [InlineData(20, 1_999, 9_000, 600, 1)]
    [InlineData(5, 5_000, 9_000, 600, 0)]
    [InlineData(20, 5_000, -700, 600, 0)]
    [InlineData(20, 5_000, 0, 0, 3)]
    public void MaxIsWhatCardsGoldAndTimeAllow(int cards, int gold, int secondsLeft, int seconds, int count) =>
        Assert.Equal(count, MagicBoatMergeView.MaxCount(cards, gold, price: 1_000, secondsLeft, seconds));

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 1)]
    [InlineData(4, 2)]
    [InlineData(9, 1)]
    public void ThePumpkinDrawsByWeight(int lot, int id) =>
        Assert.Equal(id, HalloweenProxy.Pick([new() { id = 1, weight = 3 }, new() { id = 2, weight = 1 }], lot)!.id);

    /// <summary>Opens the tray for two stars, with thirteen spare cards of one.</summary>
    private MagicBoatMergeView BoardTheBoat(Action<LocalServer.Players.Player>? change = null)
    {
        GoHomeAt("boat");
        ChangePlayer(player =>
        {
            var collection = player.Section<CardCollection>();
            collection.Cards.ForEach(card => card.Locked = true);
            collection.Limit += 13;
            player.GiveLoot("cards.1", times: 13);
            change?.Invoke(player);
        });
        Restart();
        WaitForHome();
        Send(ApplicationFacade.MODULE_MAGICBOAT);
        Game.Step(1);
        Game.Tap(World.Root.GetAll<SingleCard>()[0]);
        Game.Step(1);
        return World.Root.GetAll<MagicBoatMergeView>()[0];
    }

    private void ChooseMax()
    {
        Game.Tap("MAX");
        Game.WaitFor("X2");
        Game.Step(1);
    }

    private void Flip()
    {
        Game.Tap(World.Root.GetAll<FestivalItem>().First(tile => tile.CanBeTapped));
        Game.Step(5);
    }
}
