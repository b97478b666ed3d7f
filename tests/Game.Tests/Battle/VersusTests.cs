using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Players;

namespace Game.Tests.Battle;

public sealed class VersusTests : BattleTest
{
    private const string Info = "VSService.getVSInfo";
    private const string BattleAction = "PVEService.battle";

    [Theory]
    [InlineData("""{"gvgVSInfo":1,"buildingId":0,"rival":{}}""", BattleKind.GuildWarBuilding)]
    [InlineData("""{"gvgVSInfo":1,"rival":{}}""", BattleKind.Arena)]
    [InlineData("""{"isWorldBoss":true,"boss":{}}""", BattleKind.WorldBoss)]
    [InlineData("""{"boss":{},"robotBoss":{}}""", BattleKind.Boss)]
    [InlineData("""{"rivalCastleGarrisons":{},"rival":{}}""", BattleKind.CastleGarrison)]
    [InlineData("""{"bosstower":{},"isWorldBoss":true,"boss":{}}""", BattleKind.TowerBoss)]
    [InlineData("""{"bosstower":{},"robotBoss":{}}""", BattleKind.TowerRobot)]
    [InlineData("""{"bosstower":{},"rival":{}}""", BattleKind.None)]
    public void TheRecordTellsWhoseBattleItIs(string reply, BattleKind kind) => Assert.Equal(kind, Json.Read<VersusVO>(reply)!.Kind);

    [Fact]
    public void ThePartyInTheMiddleOfTheCarouselIsSentIntoBattle()
    {
        GoHome(StartingState.Rich);
        OfferSavedParties("Rams", "Owls", "Eels");
        Meet(Weak);

        Game.Tap("PreviousParty");
        Assert.Contains("Eels", Game.Texts);
        foreach (string next in new[] { "Current party", "Rams", "Owls" })
        {
            Game.Drag(View<VersusAnimView>().carousel, new Vector2(-260, 0));
            Game.Step(2);
            Assert.Contains(next, Game.Texts);
        }

        Game.Tap("Fight");
        Game.Drag(View<VersusAnimView>().carousel, new Vector2(-260, 0));
        Game.WaitFor(() => Sent(BattleAction).Count > 0);
        Assert.Equal("1", Sent(BattleAction)[0]["deckId"]);
    }

    [Fact]
    public void WhoSwipesAndFightsAtOnceFightsWithThePartyThatComes()
    {
        GoHome(StartingState.Rich);
        OfferSavedParties("Rams", "Owls");
        Meet(Weak);

        Game.Drag(View<VersusAnimView>().carousel, new Vector2(-260, 0));
        Game.Tap("Fight");

        Assert.Contains("Rams", Game.Texts);
        Game.WaitFor(() => Sent(BattleAction).Count > 0);
        Assert.Equal("0", Sent(BattleAction)[0]["deckId"]);
    }

    [Fact]
    public void TheNextFightBeginsWithTheCurrentPartyThoughTheCarouselWasTurningAtTheRetreat()
    {
        GoHome(StartingState.Rich);
        OfferSavedParties("Rams", "Owls");
        Meet(Weak);
        Game.Drag(View<VersusAnimView>().carousel, new Vector2(-260, 0));
        Game.Tap("Retreat");
        Game.Step(1);

        Meet(Weak);
        Game.Step(2);

        Assert.Contains("Current party", Game.Texts);
    }

    [Theory]
    [InlineData(BattleAction, false)]
    [InlineData(BattleAction, true)]
    [InlineData(Info, false)]
    [InlineData(Info, true)]
    public void ARefusalOrALostAnswerBringsBackTheScreenBeneathTheClosedOne(string action, bool isLost)
    {
        GoHome();
        Meet(Weak);
        Upset(action, isLost);

        if (action == BattleAction)
            Game.Tap("Fight");
        else
            VisitAnotherScreen();
        Game.Step(3);
        if (isLost)
            MissOffer();

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Assert.True(Shows<HomePanelView>());
    }

    [Fact]
    public void BackFromAnotherScreenThePartiesAreAskedForAgain()
    {
        GoHome();
        Meet(Weak);

        VisitAnotherScreen();
        WaitForVersus();
        Game.Tap("Retreat");
        Game.Step(1);

        Assert.Equal(2, Sent(Info).Count);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Assert.Equal(("boss", "7003"), (Sent("BIService.battleRetreat")[0]["rivalType"], Sent("BIService.battleRetreat")[0]["rivalId"]));
    }

    [Theory]
    [InlineData(false, "2")]
    [InlineData(true, "-1")]
    public void AChosenPartyStaysChosenUnlessTheCurrentOneIsArrangedMeanwhile(bool isArranged, string fights)
    {
        GoHome(StartingState.Rich);
        OfferSavedParties("Rams", "Owls", "Eels");
        Meet(Weak);
        Game.Tap("PreviousParty");
        Assert.Contains("Eels", Game.Texts);

        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_DECK_MANAGER);
        if (isArranged)
            (DeckProxy.cardSlots[1], DeckProxy.cardSlots[2]) = (DeckProxy.cardSlots[2], DeckProxy.cardSlots[1]);
        Send(ApplicationFacade.MENU_OPTION_SAVE_DECK);
        Game.WaitFor(() => Sent(Info).Count == 2);
        WaitForVersus();

        Assert.Equal(!isArranged, Game.Texts.Contains("Eels"));
        Game.Tap("Fight");
        Game.WaitFor(() => Sent(BattleAction).Count > 0);
        Assert.Equal(fights, Sent(BattleAction)[0]["deckId"]);
    }

    [Theory]
    [InlineData(5, 0, 6, "must cost at least 6")]
    [InlineData(9000, 0, 0, "costs more than")]
    [InlineData(9000, 8000, 0, "costs more than")]
    [InlineData(9000, 1, 0, null)]
    public void ThePartysCostIsCheckedBeforeTheBattle(int cost, int costLimit, int leastCost, string? objection)
    {
        GoHome();
        Server.Trouble.Change(
            Info, reply => (reply["newSelf"]![0]!["totalCost"], reply["costLimit"], reply["leastCost"]) = (cost, costLimit, leastCost));
        Meet(Weak);

        Game.Tap("Fight");
        Game.Step(2);

        Assert.Equal(objection == null ? 1 : 0, Sent(BattleAction).Count);
        if (objection != null)
            Assert.Contains(Game.Texts, text => text.Contains(objection, StringComparison.Ordinal));
    }

    [Fact]
    public void ASavedPartysCostIsCheckedThoughSlotsBeforeItAreEmpty()
    {
        GoHome();
        Server.Trouble.Change(Info, reply =>
        {
            var saved = reply["newSelf"]![0]!.DeepClone();
            (saved["deckId"], saved["totalCost"], reply["costLimit"]) = (2, 9000, 0);
            reply["newSelf"]!.AsArray().Add(saved);
        });
        Meet(Weak);

        Game.Tap("PreviousParty");
        Game.Tap("Fight");
        Game.Step(2);

        Assert.Empty(Sent(BattleAction));
        Assert.Contains(Game.Texts, text => text.Contains("costs more than", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WithoutManaAPotionIsUsedAndTheBattleBegins(bool withoutAsking)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            player.Pay(Goods.Of(PlayerValue.Mana, player.Section<Vigour>().Mana.Limit));
            player.Give(Goods.Item(UseItemConfirmationVO.bpItemID, 1));
        });
        Meet(Weak);
        View<VersusAnimView>().autoUse.IsChecked = withoutAsking;

        Game.Tap("Fight");
        if (!withoutAsking)
        {
            Game.WaitFor("You need 25 mana but have only 0. A drink fills it to the brim. In your backpack: 100.");
            Game.Tap("Use");
        }

        Game.WaitFor(Shows<BossFightingPanelView>);

        Assert.Single(Sent("ItemService.useItem"));
        Assert.Single(Sent(Info));
    }

    [Fact]
    public void ARecordWithoutAnOpponentOpensNothing()
    {
        GoHome();

        Send(ApplicationFacade.MODULE_VERSUS_ANIM, new VersusVO());

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Game.WaitFor("There is nobody to fight here any more.");
    }

    private void OfferSavedParties(params string[] names) => Server.Trouble.Change(Info, reply =>
    {
        var current = reply["newSelf"]![0]!;
        var parties = new JsonArray(current.DeepClone());
        foreach ((int deckId, string name) in names.Index())
        {
            var saved = current.DeepClone();
            (saved["deckId"], saved["name"]) = (deckId, name);
            parties.Add(saved);
        }

        reply["newSelf"] = parties;
    });

    private void VisitAnotherScreen()
    {
        Open(ApplicationFacade.MODULE_HELP);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HELP);
        Send(ApplicationFacade.POP_MODULE_STACK);
    }
}
