using System.Numerics;
using LocalServer.Decks;
using LocalServer.Players;

namespace Game.Tests.Decks;

/// <summary>The party screen and its saved parties.</summary>
public sealed class PartyScreenTests : DeckScreenTest
{
    [Fact]
    public void DraggedSquadsAreSavedInTheirNewOrder()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        int[] before = Slots;
        var party = Stored();
        Assert.Equal((party.Rank, party.Cost), (Manager.GetInChildren<DeckTopInfo>()!.lb_rank.Text, Model<DeckProxy>()!.CalculateTotalCost()));

        Drag(Manager.deckTable.GetSlots()[1], new Vector2(0, -100));
        Assert.Equal(before, Slots);
        Drag(Manager.deckTable.GetSlots()[1], Manager.deckTable.GetSlots()[9]);
        Assert.Equal([true, false], [Manager.deckTable.GetSlots()[0].go_leader.Active, Manager.deckTable.GetSlots()[8].go_leader.Active]);
        Menu("back.normal");

        Assert.Equal([.. before[4..], .. before[..4]], Stored().Gids);
        Assert.False(Manager.Object.Shown);
    }

    [Fact]
    public void ChangesAreKeptWhenACardOfThePartyLeadsToTheWorkshop()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        int[] before = Slots;
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        int[] edited = Slots;
        Server.Trouble.Delay("CardService.setDeck", TimeSpan.FromSeconds(0.5));
        Game.Tap(Manager.deckTable.GetSlots()[1].Get<TouchBox>()!.ScreenBox.Center);
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_CARD_BROWSER);
        Game.Step(1);
        Menu("enhance");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.NotEqual(before, edited);
        Assert.Equal(edited, Stored().Gids);
        Assert.Single(Sent("CardService.setDeck"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ChangesAreKeptByWhoClosesTheWindowOrComesBackToItOnANewDay(bool closes)
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        if (closes)
        {
            World.Quit();
        }
        else
        {
            World.Pause(true);
            Assert.Empty(Sent("CardService.setDeck"));
            Game.Time.PassTo(Game.Time.UtcNow.AddDays(1));
            World.Pause(false);
            Game.Step(0.5f);
        }

        Assert.Equal(Slots, Stored().Gids);
        Assert.Single(Sent("CardService.setDeck"));
    }

    [Fact]
    public void ANameIsKeptByWhoClosesTheWindowOnTheOpenList()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Menu("select");
        Game.Tap(Row(1).buttonEdit);
        Row(1).nameInput.Clear();
        Game.Type("Owls");
        World.Quit();
        ChangePlayer(player => Assert.Equal("Owls", player.Section<PartyBook>().Profiles[1].Name));
    }

    [Fact]
    public void ANewcomerHasOneSquadAndNoSavedParties()
    {
        GoHome();
        OpenParty();
        int[] before = Slots;
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        Assert.Equal(before, Slots);

        Menu("select");
        Game.WaitFor("This opens at level 5.");
    }

    [Theory]
    [InlineData(true, "error.10015")]
    [InlineData(false, "deck.saveTip.exceed")]
    public void APartyWithoutLeaderOrBeyondTheManaIsNotSent(bool losesLeader, string complaint)
    {
        GoHome();
        OpenParty();
        if (losesLeader)
            DeckProxy.cardSlots[0] = null;
        else
            DeckProxy.cardSlots[0]!.cost += PlayerInfoProxy.GetPlayerInfo()!.maxBP - Model<DeckProxy>()!.CalculateTotalCost() + 1;
        Menu("back.normal");

        Game.WaitFor(DataStr.getString(complaint));
        Assert.Empty(Sent("CardService.setDeck"));
    }

    /// <summary>Over a party that can be saved they lead home, as everywhere.</summary>
    [Theory]
    [InlineData(true, ApplicationFacade.MODULE_DECK_MANAGER)]
    [InlineData(false, ApplicationFacade.MODULE_HOME)]
    public void NewsLeadBackToAPartyThatLacksALeader(bool losesLeader, string end)
    {
        GoHome(StartingState.Rich);
        OpenParty();
        if (losesLeader)
            DeckProxy.cardSlots[0] = null;
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        Tap("NewsTab");
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.Equal(end, TopModule);
    }

    [Fact]
    public void ARefusedSaveKeepsTheScreenAndTheNextOneLeadsHome()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        int[] edited = Slots;
        Server.Trouble.Fail("CardService.setDeck", PartyError.DoubledCard, times: 1);
        Game.Tap(Manager.topInfo.Object.Find("Home")!);
        Game.Step(1);
        Tap("OK");
        Assert.Equal(ApplicationFacade.MODULE_DECK_MANAGER, TopModule);

        Game.Tap(Manager.topInfo.Object.Find("Home")!);
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_HOME);
        Assert.Equal(edited, Stored().Gids);
    }

    /// <summary>The disk may be full.</summary>
    [Theory]
    [InlineData(null, ApplicationFacade.MODULE_HOME)]
    [InlineData(ApplicationFacade.MENU_OPTION_GO_HOME, ApplicationFacade.MODULE_HOME)]
    [InlineData(ApplicationFacade.MODULE_OPEN_INVENTORY, ApplicationFacade.MODULE_GLOBAL_INVENTORY)]
    public void APartyThatIsNeverStoredHoldsThePlayerOnce(string? followUp, string end)
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        Server.Trouble.Fail("CardService.setDeck", ServerErrorCode.NOT_STORED);
        Leave();
        Assert.Equal(ApplicationFacade.MODULE_DECK_MANAGER, TopModule);
        Leave();
        Game.WaitFor(() => TopModule == end);
        Assert.Equal(2, Sent("CardService.setDeck").Count);

        void Leave()
        {
            Send(ApplicationFacade.MENU_OPTION_SAVE_DECK, followUp);
            Game.WaitFor(DataStr.getString("error.10904"));
            Game.Step(1);
            Tap("OK");
        }
    }

    /// <summary>Else every way out would try to save it again.</summary>
    [Fact]
    public void AfterTheRefusalOfACardThatAnotherWindowHasSoldTheScreenCanBeLeft()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        int sold = Slots[1];
        Drag(Manager.deckTable.GetSlots()[1], Manager.deckTable.GetSlots()[2]);
        ChangePlayer(player => player.Section<CardCollection>().Cards.RemoveAll(card => card.Gid == sold));
        Menu("back.normal");
        Game.WaitFor(DataStr.getString("error.10916"));
        Tap("OK");
        Game.WaitFor(() => !Slots.Contains(sold));
        Menu("back.normal");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_HOME);
    }

    [Fact]
    public void AnotherModesPartyIsNeverSavedAsThePlayersOwn()
    {
        GoHome();
        Model<DeckProxy>()!.LoadOpenParty([], GDSProxy.Instance.gds_GetMulitCard([17]));
        Send(ApplicationFacade.MODULE_NEW_DECK_EDITOR, DeckEditVO.NormalFullEdit);
        Game.Step(1);
        Send(ApplicationFacade.MENU_OPTION_SAVE_DECK);
        Game.Step(1);

        Assert.Empty(Sent("CardService.setDeck"));
        Assert.False(Editor.Object.Shown);
    }

    [Fact]
    public void APlaceIsBoughtNamedFilledAndLoadedOnTheNextVisit()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        int[] saved = Slots;
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Menu("select");
        Game.Tap(Row(3));
        Tap("Buy");
        Game.WaitFor("4 / 10");
        Assert.Equal(gold - 5000, PlayerInfoProxy.GetPlayerInfo()!.gold);

        Game.Tap(Row(3).buttonEdit);
        Row(3).nameInput.Clear();
        Game.Type("[FF0000]Owl");
        Game.Tap(Row(3).nameInput);
        Game.Type("s");
        Tap("Store");
        Drag(Manager.deckTable.GetSlots()[0], Manager.deckTable.GetSlots()[4]);
        Menu("back.normal");
        ChangePlayer(player => Assert.Equal([null, null, null, "[FF0000]Owls"], player.Section<PartyBook>().Profiles.Select(party => party.Name)));

        OpenParty();
        Assert.NotEqual(saved, Slots);
        Menu("select");
        Tap("[FF0000]Owls");
        Tap("Load");
        Assert.Equal(saved, Slots);
    }

    [Fact]
    public void APlaceWhoseAnswerIsLostIsThereAndTheNextOneHasItsPrice()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Server.Trouble.Cut("CardService.addNewDeckArchivesSlots", times: 1);
        Menu("select");
        Game.Tap(Row(3));
        Tap("Buy");
        new ConfirmationVO("Something else", "", ConfirmationVO.BUTTON_OK).ShowConfirmView();

        Game.WaitFor("4 / 10");
        Assert.Equal(20_000, DeckProxy.deckProfile!.NextSlotCost!.costNum);
    }

    [Fact]
    public void AnEmptyPlaceHasNothingToLoad()
    {
        GoHome(StartingState.Rich);
        OpenParty();
        Menu("select");
        Assert.Equal([false, true], [Manager.deckSelector.btn_load.isEnabled, Manager.deckSelector.btn_save.isEnabled]);

        Tap("Store");
        Menu("select");
        Assert.Equal([true, false], [Manager.deckSelector.btn_load.isEnabled, Manager.deckSelector.btn_save.isEnabled]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void UnreadableSavedPartiesAreLeftAloneUntilOneIsChanged(bool storesOne)
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Change("CardService.getCards", reply => reply["profileObj"]!["profileStr"] = "{\"options\":[{");
        OpenParty();
        Menu("select");
        Tap(storesOne ? "Store" : "CloseProfiles");
        Menu("back.normal");

        Assert.Equal(storesOne, Sent("CardService.setDeck").Single()["profile"] != null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATooCostlyPartyIsNotLostWithoutAWord(bool leavesByACard)
    {
        GoHome(StartingState.Rich);
        OpenParty();
        DeckProxy.cardSlots[0]!.cost += PlayerInfoProxy.GetPlayerInfo()!.maxBP;
        (DeckProxy.cardSlots[0], DeckProxy.cardSlots[1]) = (DeckProxy.cardSlots[1], DeckProxy.cardSlots[0]);
        Menu("select");
        Tap("Store");
        if (leavesByACard)
        {
            Send(ApplicationFacade.SHOW_CARD_BROWSER, DeckProxy.cardSlots[0]);
            Game.Step(2);
            Assert.DoesNotContain(Game.Texts, IsComplaint);
        }

        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.WaitFor(() => Game.Texts.Any(IsComplaint));
        ChangePlayer(player => Assert.Single(player.Section<PartyBook>().Profiles, party => party.Cost > 0));

        static bool IsComplaint(string text) => text.StartsWith("Your last changes to the party were not kept.", StringComparison.Ordinal);
    }

    private static DeckOption Row(int index) => Manager.deckSelector.root.GetAll<DeckOption>()[index];
}
