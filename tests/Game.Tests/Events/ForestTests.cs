using System.Globalization;
using Game.Tests.Decks;
using LocalServer.Decks;
using LocalServer.Events;
using LocalServer.Events.Forests;
using LocalServer.Players;
using LocalServer.Requests;

namespace Game.Tests.Events;

public sealed class ForestTests : DeckScreenTest
{
    private const string SaveForForest = "ForestCollectService.editParty";

    /// <summary>The gem shop and the workshops lead home by its data.</summary>
    [Theory]
    [InlineData(ApplicationFacade.MENU_OPTION_GO_HOME)]
    [InlineData(ApplicationFacade.MODULE_HOME)]
    public void APartyScreenThatIsLeftUnsavedDoesNotTakeTheNextOrdinarySave(string wayHome)
    {
        OpenPartyScreen();
        Send(ApplicationFacade.SIDE_BAR_CLICK, wayHome);
        WaitForHome();
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Save();

        Assert.Empty(Sent(SaveForForest));
        Assert.Single(Sent("CardService.setDeck"));
    }

    [Fact]
    public void ASaveAfterARefusedOneIsStillTheForests()
    {
        OpenPartyScreen();
        Server.Trouble.Fail(SaveForForest, ErrorCode.NotThere, times: 1);
        Save();
        Game.Tap("OK");
        Save();

        Assert.Equal(2, Sent(SaveForForest).Count);
        Assert.Empty(Sent("CardService.setDeck"));
        Assert.Contains("Mooncap Hollow", Game.Texts);
    }

    [Fact]
    public void WhoHasSetOutInAnotherWindowGetsFromThePartyToTheExploration()
    {
        OpenPartyScreen();
        ChangePlayer(player => player.Section<ForestCamp>().Trip = ForestTrip.Into(Woodland.All[0], player));
        Save();
        Game.Tap("OK");
        Game.WaitFor("Your party is exploring");
        Game.Step(2);

        Menu("home");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_HOME);
        Assert.Single(Sent(SaveForForest));
    }

    [Theory]
    [InlineData(ApplicationFacade.MENU_OPTION_SAVE_DECK)]
    [InlineData(ApplicationFacade.MENU_OPTION_GO_HOME)]
    public void APartySavedInAPlaceOfItsOwnIsKeptAndThePlayersPartyToo(string wayOut)
    {
        OpenPartyScreen();
        int[] own = Stored().Gids;
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        int[] edited = Slots;
        Menu("select");
        Tap("Store");
        Send(ApplicationFacade.SIDE_BAR_CLICK, wayOut);
        Game.Step(3);

        Assert.NotEqual(own, edited);
        Assert.Equal(own, Stored().Gids);
        Assert.Single(Sent("CardService.setDeck"));
        ChangePlayer(player => Assert.Equal(edited, player.Section<PartyBook>().Profiles[0].Deck));
    }

    [Fact]
    public void ItsPartyIsShownAgain()
    {
        OpenPartyScreen();
        int[] own = Slots;
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        int[] edited = Slots;
        Save();
        Send(ApplicationConstants.MAGCIFOREST_EDIT_PARTY);
        Game.Step(2);
        Assert.Equal(edited, Slots);

        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MENU_OPTION_GO_HOME);
        WaitForHome();
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(2);
        Assert.Equal(own, Slots);
    }

    [Fact]
    public void TheWayHomeSavesTheForestsPartyAndLeadsHome()
    {
        OpenPartyScreen();
        Game.Tap(Manager.topInfo.Object.Find("Home")!);
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_HOME);
        Assert.Single(Sent(SaveForForest));
    }

    [Fact]
    public void AClosedGameSavesTheForestsPartyToo()
    {
        OpenPartyScreen();
        World.Quit();
        Assert.Single(Sent(SaveForForest));
        Assert.Empty(Sent("CardService.setDeck"));
    }

    [Fact]
    public void ItsChangedPartyIsLeftForTheWorkshopOnlyWithAYes()
    {
        OpenPartyScreen();
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        int[] edited = Slots;
        Menu("edit");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_NEW_DECK_EDITOR);
        Enhance();
        Game.WaitFor(DataStr.getString("deck.leave"));
        Tap("Cancel");
        Menu("normal");
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, TopModule);
        Assert.Equal(edited, Slots);

        Enhance();
        Tap("OK");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_CARD_ENHANCE);

        void Enhance()
        {
            Game.Step(1);
            Send(ApplicationFacade.SHOW_CARD_BROWSER, DeckProxy.cardSlots[0]);
            Game.Step(2);
            Menu("enhance");
        }
    }

    [Fact]
    public void ItsPartyIsNotLeftForTheVault()
    {
        OpenPartyScreen();
        Menu("edit");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_NEW_DECK_EDITOR);
        Game.Step(1);
        Assert.Contains("Back", Game.Texts);
        Assert.DoesNotContain(DataStr.getString("inventory.vault.title"), Game.Texts);
    }

    [Fact]
    public void AForestThatIsOpenUnderAnotherScreenComesToTopWithoutTheBusyScreen()
    {
        OpenPartyScreen();
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Mooncap Hollow");
        Game.Step(2);
        Assert.False(ModuleTransitionView.Instance!.Object.Active);
    }

    [Fact]
    public void AClosedForestLiftsTheBusyScreen()
    {
        GoHome();
        Server.Trouble.Fail("ForestCollectService.getcollectInfo", EventError.Over, times: 1);
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("OK");
        Assert.False(ModuleTransitionView.Instance!.Object.Active);
    }

    [Fact]
    public void APartyThatComesBackShowsAllThatItHasFound()
    {
        GoHomeAt("forest.exploring");
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Your party is exploring");
        var basket = World.Root.GetAll<MagicForestExploreView>()[0];
        int before = basket.rewardsRoot.Object.GetAll<CommonReward>().Count;

        Game.Time.Pass(MagicForestProxy.Instance.CurForest!.FinishedTime - ApplicationProxy.GameTime - 3);
        Game.Step(6);
        Assert.True(basket.arrived.Active);
        Assert.InRange(basket.rewardsRoot.Object.GetAll<CommonReward>().Count, before + 1, 99);
    }

    [Fact]
    public void AForestThatClosesMeanwhileLeadsHome()
    {
        GoHomeAt("forest.exploring");
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Your party is exploring");
        Game.Step(2);

        Server.Trouble.Fail("ForestCollectService.enterBattle", EventError.Over, times: 1);
        Game.Tap("Find rival");
        Game.WaitFor("OK");
        Game.Tap("OK");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME);
    }

    [Fact]
    public void AfterMidnightTheRaidGroundNamesTheNewDaysPriceAndTheOpenCampStays()
    {
        GoHomeAt("forest.exploring");
        PassToMidnight(lead: 60);
        ChangePlayer(player =>
        {
            var camp = player.Section<ForestCamp>();
            camp.Trip!.Started = player.Now;
            player.Section<Today>().Count(ForestCamp.RaidsBought);
            (camp.RaidsSpent, camp.RecoversFrom) = (ForestCamp.MostRaids, player.Now);
        });
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Your party is exploring");
        Game.Step(2);
        Game.Tap("Find rival");
        Game.WaitFor("Raids : 0 / 5");
        Game.Tap(World.Root.GetAll<MagicForestBattleView>()[0].m_Enemys[0]);
        Game.WaitFor("A rival's camp");

        PassToMidnight(lead: -1);
        Game.WaitFor(() => Sent("ForestCollectService.enterBattle").Count == 2, seconds: 40);
        Game.Step(1);
        Assert.Contains("A rival's camp", Game.Texts);
        Game.Tap("Cancel");
        Game.Tap("BuyTimesButton");
        Game.WaitFor("Buy one more raid for 10 gems?");

        void PassToMidnight(int lead) =>
            Game.Time.PassTo(Game.Time.UtcNow.AddDays(1) - Server.Now.TimeOfDay - TimeSpan.FromSeconds(lead));
    }

    [Fact]
    public void WhoLacksTheGemsForARaidIsToldAndCanAskAgain()
    {
        GoHomeAt("forest.exploring");
        ChangePlayer(player =>
        {
            var camp = player.Section<ForestCamp>();
            (camp.RaidsSpent, camp.RecoversFrom) = (ForestCamp.MostRaids, player.Now);
            player.Pay(Goods.Gems(player.Section<Purse>().Count(player, (int)PlayerValue.Gems)));
        });
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Your party is exploring");
        Game.Step(2);
        Game.Tap("Find rival");
        Game.WaitFor("Raids : 0 / 5");
        for (int tries = 1; tries <= 2; tries++)
        {
            Game.Step(1);
            Game.Tap("BuyTimesButton");
            Game.WaitFor("OK");
            Game.Tap("OK");
            Game.WaitFor("Not enough gems.");
            Game.Tap("OK");
            Assert.Equal(tries, Sent("ForestCollectService.spendGemTimes").Count);
            Assert.Contains("Raids : 0 / 5", Game.Texts);
        }
    }

    [Fact]
    public void AShortDragTurnsTheCarouselByOneForest()
    {
        Enter();
        Game.Drag("turner", new System.Numerics.Vector2(120, 0));
        Game.WaitFor("Owl Thicket");
    }

    [Fact]
    public void WhoTurnsAndSetsOutAtOnceGoesToTheForestThatComes()
    {
        OpenPartyScreen();
        Save();
        Game.Tap("TurnRight");
        Send(ApplicationConstants.MAGICFOREST_ENTER_FOREST);
        Game.WaitFor("Amber Grove");
        Game.Tap("OK");
        Game.Step();

        Assert.Equal(MagicForestProxy.FOREST_TWO, Sent("ForestCollectService.setCollectInfo")[0]["forestType"]);
    }

    private void Enter()
    {
        GoHome(StartingState.Rich);
        Server.Reach("forest", int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture));
        Send(ApplicationConstants.MAGICFOREST_ENTER);
        Game.WaitFor("Mooncap Hollow");
        Game.Step(2);
    }

    private void OpenPartyScreen()
    {
        Enter();
        Send(ApplicationConstants.MAGCIFOREST_EDIT_PARTY);
        Game.Step(2);
    }

    private void Save()
    {
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_SAVE_DECK);
        Game.Step(2);
    }
}
