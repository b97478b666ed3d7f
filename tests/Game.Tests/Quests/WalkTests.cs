using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Battle;
using LocalServer.Events.Surveys;
using LocalServer.Players;
using LocalServer.Quests;
using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class WalkTests : QuestTest
{
    private const string Move = "QuestService.move";

    [Fact]
    public void AStepShowsAllItsGainsInOrder()
    {
        Enter("0_1_0");
        Server.Trouble.Change(Move, reply =>
        {
            (reply["exp"], reply["bonusExp"], reply["gold"]) = (40, 5, 100);
            reply["drop"] = new JsonObject { ["friendPoint"] = 7, ["AP"] = 3, ["itemList"] = new JsonObject { ["4"] = 2, ["10064"] = 9 } };
        });
        var gains = new List<string>();
        Game.Stepped += () => gains.AddRange(World.Root.GetAll<GainSlot>().Select(slot => slot.itemCount.Text).Except(gains).ToList());

        TapMenu("normal");
        WaitForTheEndOfTheStep();

        Assert.Equal(["+45", "[FFFFFF]+100", "+3", "+7", "+2", "+9"], gains);
        Assert.Contains("20%", Game.Texts);
    }

    [Fact]
    public void GoldCountsWhenItLands()
    {
        Enter("0_1_0");
        Server.Trouble.Change(Move, reply => (reply["gold"], reply["playerInfo"]!["gold"]) = (100, 4321));
        var counter = Shown<PlayerFigures>().goldNum;
        string before = counter.Text;

        TapMenu("normal");
        Game.WaitFor("+100");
        Assert.Equal((4321, before), (PlayerInfoProxy.GetPlayerInfo()!.gold, counter.Text));
        WaitForTheEndOfTheStep();
        Assert.Equal("4321", counter.Text);
    }

    [Fact]
    public void TheOfferOfAnAccountLeavesTheChatOnTheRoad()
    {
        Enter("0_0_0");
        SettingSignUpMediator.remindLevel = PlayerInfoProxy.GetPlayerInfo()!.level;
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        Game.WaitFor(Shows<SettingSignUpView>);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);

        Assert.False(Shows<SettingSignUpView>());
        Assert.True(Shows<ChatBar>());
    }

    [Fact]
    public void TheLessonOnAPairOfCardsWaitsForTheNewLevelOfTheSameStep()
    {
        const string quest = "0_1_0";
        GoHome();
        ChangePlayer(player =>
        {
            player.Section<Progress>().Experience = player.World.ExperienceOfLevel(2) - 1;
            player.Section<Profile>().Tutorial &= ~(1 << (int)Lesson.Evolving);
            QuestStops.WalkTo(player, quest, steps: 2);
        });
        Restart();
        WaitForHome();
        OpenMap();
        Game.Tap(Item(QuestIds.MapOf(quest))!);
        Game.WaitFor(Shows<AreaListItemView>);
        Game.Step(0.5f);
        Game.Tap(Shown<AreaListItemView>());
        TapMenu("normal");
        Game.WaitFor(Shows<NpcDialogView>);
        Game.Step(1);
        Game.Tap("OK");

        Game.WaitFor(Shows<LevelUpAnimView>);
        Game.Step(1);
        Assert.False(Shows<FTEContextView>());
        Game.Tap("LevelUp");
        Game.WaitFor(Shows<PointDispatchView>);
        Game.Step(1);
        Assert.False(Shows<FTEContextView>());
        Game.Key(Key.Escape);
        Game.WaitFor(Shows<FTEContextView>);
    }

    [Fact]
    public void TheWalkGoesOnAfterAllThatANewLevelBrings()
    {
        Enter("0_1_0");
        ChangePlayer(player =>
        {
            player.Section<Progress>().Experience = player.World.ExperienceOfLevel(player.Section<Progress>().Level + 1) - 1;
            player.Section<Survey>().Due = 1;
        });
        SettingSignUpMediator.remindLevel = PlayerInfoProxy.GetPlayerInfo()!.level + 1;
        TapMenu("normal");
        Game.WaitFor(Shows<LevelUpAnimView>);
        Game.Step(1);
        Game.Tap("LevelUp");
        Game.WaitFor(Shows<PointDispatchView>);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(Shows<SettingSignUpView>);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor("What brought you back?");
        Game.Step(1);
        Game.Tap("The cards");
        Game.Tap("Commit");
        Game.Step(1);
        Game.Tap("Commit");

        WaitForTheEndOfTheStep();
        TapMenu("normal");
        Game.WaitFor(() => Sent(Move).Count() == 2);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWalkWithoutAnAnswerLetsThePlayerGoAndALateOneStillShowsItsStep(bool isImpatient)
    {
        Enter("0_0_0");
        Server.Trouble.Delay(Move, TimeSpan.FromSeconds(25), times: 1);
        TapMenu("normal");
        Game.Step(3);
        Assert.False(Touch);
        Game.Step(7);
        Assert.True(Touch);

        if (isImpatient)
        {
            TapMenu("normal");
            Game.WaitFor("25%");
            Game.Step(20);
            Assert.False(Shows<NpcDialogView>());
        }
        else
        {
            Game.WaitFor("Tib the Lamp Boy");
        }

        Assert.Single(Sent(Move));
    }

    [Theory]
    [InlineData(true, "25%")]
    [InlineData(false, "0%")]
    public void AFailedStepEndsAndShowsTheTruth(bool isAnswerLost, string progress)
    {
        Enter("0_0_0");
        if (isAnswerLost)
            Server.Trouble.Cut(Move, times: 2);
        else
            Server.Trouble.Fail(Move, QuestError.WayBarred, times: 1);

        TapMenu("normal");
        Game.Step(4);
        if (!isAnswerLost)
            Game.Tap("OK");
        WaitForTheEndOfTheStep();

        Assert.Contains(progress, Game.Texts);
        Assert.True(LoadingScene.canDeeplinkShow);
    }

    [Fact]
    public void AStepWhoseAnswerWasLostStillShowsWhatItHasBrought()
    {
        Enter("0_1_0");
        Server.Trouble.Cut(Move, times: 1);
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;

        TapMenu("normal");
        Game.WaitFor(() => PlayerInfoProxy.GetPlayerInfo()!.gold > gold);
        Game.WaitFor(Gain.Plus(PlayerInfoProxy.GetPlayerInfo()!.gold - gold));
        WaitForTheEndOfTheStep();

        Assert.Single(Sent(Move).DistinctBy(form => form["reqNo"]));
        Assert.Contains("20%", Game.Texts);
    }

    [Fact]
    public void TheWayOnStaysOpenAfterADialogAndLeadsToTheNextArea()
    {
        Enter("0_0_0", steps: 3);
        WithoutFinds();
        TapMenu("normal");
        WaitForTheEndOfTheStep();

        Game.Tap(Shown<PlayerFigures>().goldNum);
        Game.Step(1);
        Game.Tap("OK");
        TapMenu("next");

        Game.WaitFor("The Lamp Road");
    }

    [Fact]
    public void ARefusedWayOnLeavesThePlayerInTheLight()
    {
        Enter("0_0_0", steps: 3);
        WithoutFinds();
        TapMenu("normal");
        WaitForTheEndOfTheStep();
        Server.Trouble.Fail("QuestService.enter", QuestError.Locked, times: 1);

        TapMenu("next");
        Game.WaitFor("OK");
        Game.Step(3);
        Game.Tap("OK");
        Game.Step(1);

        Assert.Equal(0, World.Root.GetAll<Landscape>()[0].curtain.Alpha);
        TapMenu("next");
        Game.WaitFor("The Lamp Road");
    }

    [Fact]
    public void StaminaThatSignedInOnTheWayCanBeWalkedOn()
    {
        Enter("0_0_0");
        WithoutFinds();
        ChangePlayer(player => player.Pay(Goods.Of(PlayerValue.Stamina, player.Section<Vigour>().Stamina.Value - 1)));
        TapMenu("normal");
        WaitForTheEndOfTheStep();
        Assert.Equal(0, PlayerInfoProxy.GetPlayerInfo()!.curAP);

        Game.Step(Vigour.SecondsPerStamina);
        TapMenu("normal");
        WaitForTheEndOfTheStep();

        Assert.Equal(2, Sent(Move).Count);
    }

    [Fact]
    public void TheBossesThatWaitAreOfferedOnTheWay()
    {
        Enter("0_1_0");

        TapMenu("bossList");

        Game.WaitFor(Shows<BossListItemView>);
    }

    [Fact]
    public void BeatingTheLastKeeperFinishesTheCityAndOpensTheNext()
    {
        Enter("0_0_1", steps: 4);
        WithoutFinds();
        TapMenu("normal");
        Game.WaitFor(Shows<VersusAnimView>);

        // Whoever retreats finds the way barred.
        Game.Step(3);
        Game.Key(Key.Escape);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_QUESTING && HasButton("boss"));
        Game.Step(1);
        Assert.False(HasButton("normal"));
        TapMenu("boss");
        WinBossFight();

        Game.WaitFor(() => Shows<QuestingView>() && Shown<QuestingView>().stageComplete.Active);
        Game.WaitFor(() => Item("0_1") != null);
        Assert.False(Item("0_1")!.questMapVO!.locked);
    }

    [Fact]
    public void ARefusedFightGivesTheButtonsBackAndTheWalkGoesOn()
    {
        Enter("0_0_1", steps: 4);
        WithoutFinds();
        Server.Trouble.Fail("VSService.getVSInfo", BattleError.BossGone, times: 1);
        TapMenu("normal");
        Game.WaitFor("OK");
        Game.Step(1);
        Game.Tap("OK");
        WaitForTheEndOfTheStep();

        TapMenu("boss");
        Game.WaitFor(Shows<VersusAnimView>);
    }

    [Fact]
    public void TheEndOfTheStoryOffersTheNightmareOnce()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            QuestStops.WalkTo(player, "0_7_5", steps: 18);
            player.Section<QuestLog>().Quests["0_7_5"].IsFinished = true;
        });
        QuestProxy.Instance!.EnterQuest("0_7_5", QuestType.normal);
        Game.WaitFor(Shows<QuestingView>);
        Game.Step(2);
        TapMenu("home");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);

        TapMenu("questModeNormal");
        Game.WaitFor(Shows<QuestModeSelection>);
        Game.Key(Key.Escape);
        Game.Step(1);
        TapMenu("questModeNormal");
        Game.WaitFor(Shows<MapListItemView>);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterALairTheAreasAreShownAsTheyAreNow(bool comesOnFoot)
    {
        if (comesOnFoot)
        {
            Enter("0_2_1", steps: 5);
            WithoutFinds();
            TapMenu("normal");
            TapMenu("next");
        }
        else
        {
            Enter("0_2_2");
        }

        WinBossFight();

        Game.WaitFor(() => Shows<AreaListItemView>() && Shown<AreaListItemView>().vo!.id == "0_2_3");
    }

    [Fact]
    public void WhoTapsOnForTheNextStepBeginsNoFightWithTheBoss()
    {
        Enter("0_0_1", steps: 4);
        WithoutFinds();
        using var window = new PlayersWindow(Game);
        var spot = Shown<ToolBarPanelView>().FindToolBarItemByTag("normal")!.button.Get<TouchBox>()!.ScreenBox.Center;
        for (int i = 0; i < 15; i++)
        {
            Game.Tap(spot);
            Game.Step(0.9f);
        }

        Assert.True(Shows<VersusAnimView>());
        Assert.Empty(Sent("PVEService.battle"));
    }

    [Fact]
    public void WhoTapsOnWalksOnFromACardThatTheyFind()
    {
        Enter("0_1_0");
        FindACardWithEachStep();
        using var window = new PlayersWindow(Game);
        var spot = Shown<ToolBarPanelView>().FindToolBarItemByTag("normal")!.button.Get<TouchBox>()!.ScreenBox.Center;
        for (int i = 0; i < 24; i++)
        {
            Game.Tap(spot);
            Game.Step(0.5f);
        }

        Assert.InRange(Sent(Move).Count, 2, 4);
    }

    [Fact]
    public void AnAmbushIsFoughtAndTheWalkGoesOn()
    {
        Enter("0_2_3", steps: 2);
        Server.Trouble.Change(Move, reply => reply["drop"]!["cardList"] = null);
        TapMenu("normal");
        Game.WaitFor(Shows<NpcDialogView>);
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor(Shows<VersusAnimView>);
        Game.Step(3);
        TapMenu("battle");
        Game.WaitFor("Continue", seconds: 120);
        Game.Step(1);
        Game.Tap("Continue");

        Game.WaitFor(() => Sent("QuestService.enter").Count == 2);
        WaitForTheEndOfTheStep();
        Assert.Contains("50%", Game.Texts);
    }

    [Fact]
    public void AFoundCardIsShownAndJoinsTheRow()
    {
        Enter("0_1_0");
        FindACardWithEachStep();
        TapMenu("normal");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_GET_NEW_CARD);
        CloseNewCards();
        WaitForTheEndOfTheStep();

        Assert.Equal([true, false, false, false], Shown<QuestCardRow>().cards.Select(card => card.Object.Shown));
    }

    private void FindACardWithEachStep()
    {
        var card = RewardRecord.Set(Server.World, [Goods.Card(105)])["card"]!;
        Server.Trouble.Change(Move, reply =>
        {
            reply["drop"] = new JsonObject { ["cardList"] = card.DeepClone() };
            reply["card"] = new JsonArray("105");
        });
    }

    private void WithoutFinds() => Server.Trouble.Change(Move, reply => reply["drop"] = null);

    private void WaitForTheEndOfTheStep()
    {
        Game.Step(1);
        Game.WaitFor(() => Touch && QuestingMediator.Instance!.state == QuestingState.readyExplore && HasButton("home"));
        Game.Step(1);
    }
}
