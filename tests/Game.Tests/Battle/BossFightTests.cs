using System.Text.Json.Nodes;
using LocalServer.Players;

namespace Game.Tests.Battle;

public sealed class BossFightTests : BattleTest
{
    private const string BattleAction = "PVEService.battle";

    [Fact]
    public void ABeatenBossPaysAndLeavesTheList()
    {
        Server.Trouble.Change(BattleAction, reply => reply["rewards"]!["drop"]!.AsObject().Remove("cardList"));
        Fight(Weak);
        KeepOnTheList();
        Game.WaitFor("Watch again", LongestBattle);
        Assert.Contains("Victory", Game.Texts);

        Continue();
        Assert.True(Shows<PvEResult>());
        Assert.Null(Model<BossProxy>()!.bossListVO!.bossList);
        Game.Tap("Continue");

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Theory]
    [InlineData(Weak, "battle.left.won")]
    [InlineData(Overwhelming, "battle.left.lost")]
    public void WhoeverClosesTheWindowOnAFightHearsItsOutcomeOnceAtHome(int strength, string outcome)
    {
        Fight(strength);
        Restart();
        WaitForHome();
        Game.Step(1);
        Assert.Contains(DataStr.getString(outcome), Game.Texts);

        Game.Step(5);
        Open(ApplicationFacade.MODULE_HELP);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.DoesNotContain(DataStr.getString(outcome), Game.Texts);
    }

    [Fact]
    public void NobodyHearsOfALeftFightAfterTheNextOne()
    {
        Fight(Weak);
        Restart();
        WaitForHome();
        Meet(Overwhelming);
        Game.Tap("Fight");
        Game.WaitFor(Shows<BossFightingPanelView>);
        SkipToBanner();
        Continue();
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        WaitForHome();
        Game.Step(1);
        Assert.DoesNotContain(DataStr.getString("battle.left.won"), Game.Texts);
    }

    [Fact]
    public void WhoeverClosesTheWindowOnARepeatKnowsTheOutcome()
    {
        Fight(Weak);
        SkipToBanner();
        Game.Tap("Watch again");
        Game.Step(1);
        Restart();
        WaitForHome();
        Game.Step(1);
        Assert.DoesNotContain(DataStr.getString("battle.left.won"), Game.Texts);
    }

    [Fact]
    public void TheResultListsTheFirstThreeItemsAndNoCards()
    {
        GoHome();
        var drop = new DropVO { cardList = [new() { count = 1 }], itemList = new() { ["3"] = 2, ["1"] = 5, ["33"] = 1, ["4"] = 9 } };

        var loot = PvEResult.retrieveRewardItem(new PVEInfoVO { rewards = new() { drop = drop } });

        Assert.Equal([(3, "2"), (1, "5"), (33, "1")], loot.Select(static reward => (reward.itemId, reward.count)));
    }

    [Fact]
    public void InTheTutorialTheMarkerAtHomeLeadsThroughAFightThatNeedsNoChoices()
    {
        // A real fight supplies the answers that a lesson would bring along.
        var answers = new Dictionary<string, string>();
        foreach (string action in new[] { "VSService.getVSInfo", BattleAction })
            Server.Trouble.Change(action, reply => answers[action] = reply.ToJsonString());
        Fight(Weak, StartingState.Settled);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(3);
        DServerConnection.fteServerData = new() { [Utils.IntToString(FTEProxy.factionID)] = answers };
        DServerConnection.enableFTEServer = true;
        View<HomePanelView>().UpdateBossAppeared(true);

        Game.Tap("bossAppeared");
        WaitForVersus();
        Game.Tap("Fight");
        Game.WaitFor(Shows<BossFightingPanelView>);
        Assert.DoesNotContain("Skip", Game.Texts);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.moduleStack.OfType<PvEResultMediator>().Any(), LongestBattle);

        Assert.False(View<PvEResult>().bottomBar.Active);
        Assert.Single(Sent(BattleAction));
    }

    [Fact]
    public void AnUnbeatenBossStaysOnTheListEvenWhenItDropsSomething()
    {
        Server.Trouble.Change(BattleAction, reply => reply["rewards"] = JsonNode.Parse("""{"drop":{"itemList":{"1":1}}}"""));
        Fight(Overwhelming);
        KeepOnTheList();
        SkipToBanner();
        Continue();

        Game.Tap("Continue");
        Game.Tap("Cancel");

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Assert.Single(Model<BossProxy>()!.bossListVO!.bossList!);
        Assert.Single(Sent("BIService.battleSkip"));
    }

    [Fact]
    public void WhoGoesToEnhanceCardsAfterADefeatIsBackAtHomeWhenTheServerRefuses()
    {
        Server.Trouble.Fail("CardService.getCardsEnhance", 10354);
        Fight(Overwhelming);
        SkipToBanner();
        Continue();
        Game.Tap("Continue");
        Game.Tap("OK");

        Game.WaitFor(Shows<HomePanelView>);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyTheFirstTapInTimeCountsInTheDotGameAndARefusedOrLostScoreStillLeadsToTheResult(bool isLost)
    {
        Server.Trouble.Change(BattleAction, reply => reply["showClick"] = true);
        Upset("PVEService.submitPoints", isLost);
        Fight(Overwhelming);
        var game = View<DotsController>();

        Game.WaitFor(() => game.dotsRoot.Shown, LongestBattle);
        foreach (var early in game.parentDots)
            Game.Tap(early);
        Game.WaitFor(() => game.dots.Exists(dot => dot.IsRunning));
        var target = game.parentDots[game.dots.FindIndex(dot => dot.IsRunning)];
        Game.Tap(target);
        Game.Tap(target);
        SkipToBanner();

        int rounds = DotsController.totalClick;
        Game.Tap("Watch again");
        Game.Step(20);
        SkipToBanner();
        Continue();
        if (isLost)
            MissOffer();

        var score = Assert.Single(Sent("PVEService.submitPoints"));
        Assert.Equal(("1", Utils.IntToString(rounds)), (score["count"], score["totalClick"]));
        Assert.True(Shows<PvEResult>());
    }

    [Fact]
    public void AFigureStaysOutForItsBlowWhenTheDotGameHasPutItOff()
    {
        Server.Trouble.Change(BattleAction, reply => reply["showClick"] = true);
        Fight(Overwhelming);

        Game.WaitFor(() => ((ArmyForce)View<BossFightingPanelView>().host).skillPanel.ani_blackTape.IsRunning, LongestBattle);
        Game.Step(1);

        Assert.True(Shows<ActingFigure>());
    }

    [Fact]
    public void TheBattleBeginsWhenAnotherQuestionHasReplacedItsExplanation()
    {
        Server.Trouble.Change(BattleAction, reply => reply["showSkillDesc"] = true);
        Fight(Weak);
        Game.Step(10);
        Assert.Equal(0, View<BossFightingPanelView>().mRoundIndex);

        new ConfirmationVO("Something else", "", ConfirmationVO.BUTTON_OK).ShowConfirmView();
        Game.Tap("OK");

        Game.WaitFor("Victory", LongestBattle);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhenTheNextDragonIsRefusedOrItsAnswerLostTheRunEnds(bool isLost)
    {
        // So it does, with an error in the log, when no mode fights dragons.
        ExpectsErrors = true;
        Server.Trouble.Change(BattleAction, reply => reply["battle"]!["dragonInfo"] = new JsonObject());
        Upset("DragonService.battle", isLost);
        Fight(Weak);

        Game.Tap("Skip all");
        if (isLost)
            MissOffer();

        Game.WaitFor(Shows<HomePanelView>);
    }

    [Fact]
    public void ABattleThatWasCoveredEndsInItsResult()
    {
        Fight(Overwhelming);
        Game.Step(3);

        Open(ApplicationFacade.MODULE_HELP);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HELP);
        Send(ApplicationFacade.POP_MODULE_STACK);

        Game.WaitFor("Watch again");
    }

    [Fact]
    public void TheStunsOfOneBattleAreGoneInTheNext()
    {
        Fight(Overwhelming);
        var boss = (BossForce)View<BossFightingPanelView>().guest;
        boss.UseSkill(new PkSkill { skillDetail = new() { stun = 3 } });
        SkipToBanner();

        Game.Tap("Watch again");
        Game.Step(1);

        Assert.All(boss.m_bufferTable.items, icon => Assert.Null(icon.mSkillType));
    }

    [Fact]
    public void AReplayIsSavedRenamedWatchedAndDeleted()
    {
        Fight(Overwhelming);
        SkipToBanner();
        Game.Tap("Save replay");
        Game.WaitFor("Save here");
        Game.Tap("Save here");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_BOSS_FIGHTING);
        Continue();
        Game.Tap("homeButton");
        WaitForHome();

        Send(ApplicationFacade.MODULE_BATTLE_REPLAY);
        Game.WaitFor("Replay 1");
        Game.Tap("Rename");
        Game.Type(" [b]");
        World.Quit();
        Assert.Single(Sent("ReplayService.rename"));
        Game.Step(1);
        Game.Tap("CloseReplays");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);
        Send(ApplicationFacade.MODULE_BATTLE_REPLAY);
        Game.WaitFor("Replay 1 [b]");

        Game.Tap(View<BattleReplayView>().btnReplay);
        Game.WaitFor(Shows<BossFightingPanelView>);
        SkipToBanner();
        Assert.DoesNotContain("Save replay", Game.Texts);
        Continue();
        Assert.Equal(ApplicationFacade.MODULE_BATTLE_REPLAY, Top);

        Game.Tap("Delete");
        Game.Tap("OK");
        Game.WaitFor("0/10");
        Assert.False(View<BattleReplayView>().btnReplay.isEnabled);
    }

    /// <summary>The name lies over its row, so whoever types there means this place.</summary>
    [Fact]
    public void ABattleIsSavedInThePlaceAndUnderTheNameThatWasTyped()
    {
        Fight(Overwhelming);
        SkipToBanner();
        Game.Tap("Save replay");
        Game.WaitFor("Save here");
        Game.Tap("Save here");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_BOSS_FIGHTING);

        Game.Tap("Save replay");
        Game.WaitFor("Save here");
        Game.Tap("Replay 1");
        TextField.Selected!.Clear();
        Game.Type("Lost");
        Game.Tap("Save here");
        Game.Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_BOSS_FIGHTING);

        Game.Tap("Save replay");
        Game.WaitFor("Lost");
        Assert.Contains("1/10", Game.Texts);
    }

    private static void KeepOnTheList() =>
        Model<BossProxy>()!.bossListVO = new BossListVO { bossList = [View<BossFightingPanelView>().data.boss!] };
}
