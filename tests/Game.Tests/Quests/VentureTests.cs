using System.Text.Json.Nodes;
using LocalServer.Players;
using LocalServer.Quests.CityEvents;
using LocalServer.Quests.Mazes;
using LocalServer.Quests.SecretAreas;
using Tour.Quests;

namespace Game.Tests.Quests;

/// <summary>The modes that start on the world map, played from there to their rewards.</summary>
public sealed class VentureTests : QuestTest
{
    private const int SilverKey = 202;

    public VentureTests() => GoHome(StartingState.Rich);

    private static int Uid => int.Parse(ApplicationVO.uid!, System.Globalization.CultureInfo.InvariantCulture);

    [Fact]
    public void AVictoryOverADragonBringsTheNextAndTheNestShowsTheRecord()
    {
        Visit(MapKinds.DragonNest);
        Game.Tap(Shown<DragonNestItem>().buttonChanllenge);
        StartBattle();
        Game.WaitFor(() => Sent("DragonService.battle").Count == 2, seconds: 120);
        Game.Step(1);
        Game.Tap(Shown<BossFightingPanelView>().btnMultiSkip);
        Continue();
        string victories = Shown<DragonNestResultView>().labelCurTimes.Text;
        Game.Tap("OK");
        Game.Tap("Back to the nest");

        Game.WaitFor($"Best run:{victories}");
        Assert.Contains("Runs left:2/3", Game.Texts);
    }

    [Fact]
    public void TheTokenStopsAtAGuardAndCarriesOutWhatItHasWon()
    {
        Visit(MapKinds.SecretArea);
        Game.Tap("Temple");
        Game.Step(0.5f);
        Game.Tap("Enter");
        Game.Step(1);
        var ahead = Server.Players.Look(Uid)!.Section<SecretArea>().Run!.Ahead;

        TapCell(ahead[1].Cell);
        Assert.Contains("A treasure", Game.Texts);
        Game.Tap("OK");
        TapCell(ahead[0].Cell + 1 == ahead[1].Cell ? ahead[1].Cell + 1 : ahead[0].Cell + 1);
        Assert.Equal(ahead[0].Cell - 1, Shown<SecretAreaMapView>().player.mapIndex);
        Assert.Empty(Sent("VSService.getVSInfo"));
        World.Quit();
        Assert.Equal(ahead[0].Cell - 1, Server.Players.Look(Uid)!.Section<SecretArea>().Run!.Position);
        Game.Step(1);

        TapCell(ahead[0].Cell);
        StartBattle();
        Game.Tap("Skip");
        Continue();
        TapCell(ahead[1].Cell);
        Game.Tap("OK");
        Game.Step(1);
        var prize = ahead[1].Holds[0];
        int before = Held(prize.Id);
        TapMenu("settle");
        Game.Step(1);
        Game.Tap("OK");

        Game.WaitFor(Shows<SecretAreaEntranceView>);
        Assert.Equal(
            before + ahead.Take(2).SelectMany(passed => passed.Holds).Where(goods => goods.Id == prize.Id).Sum(goods => goods.Count),
            Held(prize.Id));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheCourtCanBeLeftAfterAnotherWindowHasEndedTheRun(bool isThrownOut)
    {
        ChangePlayer(player => player.Section<SecretArea>().Run = SecretRun.Lay(player));
        if (isThrownOut)
            ChangePlayer(player => player.Section<SecretArea>().Run!.Losses = SecretRun.AllowedLosses);
        Visit(MapKinds.SecretArea);
        Game.Tap("Temple");
        Game.WaitFor(Shows<SecretAreaMapView>);
        Game.Step(1);
        ChangePlayer(player => player.Section<SecretArea>().Run = null);
        if (isThrownOut)
            Game.Tap("OK");
        else
            Game.Key(Key.Escape);
        Game.WaitFor(DataStr.getString("error.12302"));
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE && Touch);
    }

    [Fact]
    public void TheTokenStaysWhereItStoodWhenTheGemShopLeadsHome()
    {
        Visit(MapKinds.SecretArea);
        Game.Tap("Temple");
        Game.Step(0.5f);
        Game.Tap("Enter");
        Game.Step(1);
        TapCell(1);
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        World.FindComponent<BillBoardView>()!.HideView();
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);
        Game.Step(1);
        Assert.Equal(1, Server.Players.Look(Uid)!.Section<SecretArea>().Run!.Position);
    }

    [Fact]
    public void TicketsGotOnTheWayAreCountedInTheCourt()
    {
        Visit(MapKinds.SecretArea);
        Game.Tap("Temple");
        Game.Step(0.5f);
        Game.Tap("Enter");
        Game.Step(1);
        ReceiveOnTheWay(Goods.Item(SecretArea.Ticket, 3));
        Assert.Equal(Utils.IntToString(Held(SecretArea.Ticket)), Shown<SecretAreaMapView>().labelItemNum.Text);
    }

    [Fact]
    public void MissingTicketsCostWhatTheirPromptSays()
    {
        ChangePlayer(player => player.Pay(Goods.Item(SecretArea.Ticket, player.Section<Backpack>()[SecretArea.Ticket] - 1)));
        Server.Trouble.Change("MysteriesService.getStatus", reply => reply["reset_need_ticket"] = 3);
        Restart();
        WaitForHome();
        Visit(MapKinds.SecretArea);
        Game.Tap("Temple");
        Game.Step(0.5f);
        Game.Tap("Enter");
        Game.Step(1);
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        string price = Shown<UseItemPromptView>().costObj.amount.Text;
        Game.Tap(Shown<UseItemPromptView>().BuyAndUseButton);
        Game.Step(1);

        Assert.Equal(price, Utils.IntToString(gems - PlayerInfoProxy.GetPlayerInfo()!.gems));
    }

    [Fact]
    public void TheAngelShowsHerGiftsAndLeadsBackToTheEntrance()
    {
        OpenDoorTo(Behind.Angel);
        Game.Tap("Angel");
        CloseNewCards();
        Assert.Equal(ApplicationFacade.MODULE_GACHA_SUMMARY, Top);
        Game.Step(2);
        Game.Key(Key.Escape);

        Game.WaitFor("Golden maze: 8 doors");
        Game.Step(1);
        Assert.True(Game.CanTouch(Shown<ToolBarPanelView>().FindToolBarItemByTag("map")!.button.Object));
    }

    [Fact]
    public void ChestsAreCountedOnceAndADoorWithoutAKeyOffersOne()
    {
        ChangePlayer(player => player.Pay(Goods.Item(SilverKey, player.Section<Backpack>()[SilverKey] - 1)));
        OpenDoorTo(Behind.Chest);
        Game.WaitFor(() => Shown<MazeRoom>().TakesTaps);
        Assert.Equal($"{Server.Players.Look(Uid)!.Section<Maze>().Run!.Chests}", Shown<MazeTopBar>().lab_chest.Text);

        Game.Tap(Shown<MazeRoom>().arr_directions.First(door => door.Active));

        Game.WaitFor("Silver Key");
        Assert.Single(Sent("MazeService.move"));
    }

    [Fact]
    public void TheMazeOffersNoListForBossesThatWaitElsewhere()
    {
        OpenMap();
        TapMenu("bossList");
        Game.WaitFor(Shows<BossListItemView>);

        ChangePlayer(player => MazeStops.StandBefore(player, Behind.Nothing));
        Visit(MapKinds.Maze);

        Assert.True(Shows<MazeRoom>());
        Assert.False(HasButton("bossList"));
    }

    [Fact]
    public void ABossOfTheMazeWaitsInItsListWhichLeadsBackWhenEmpty()
    {
        OpenDoorTo(Behind.Boss);
        Game.Step(3);
        Game.Key(Key.Escape);
        TapMenu("bossList");
        Game.WaitFor(Shows<BossListItemView>);
        Game.Step(1);
        Game.Tap(Shown<BossListItemView>().btn_battle);
        WinBossFight();

        Game.WaitFor(() => Top == MazeMediator.MODULE);
        Game.Step(1);
        Assert.True(Shown<MazeRoom>().TakesTaps);
        Assert.False(HasButton("bossList"));
    }

    [Fact]
    public void ABossThatWasPutOffIsFoundAtTheEntranceWhenTheMazeIsGivenUp()
    {
        OpenDoorTo(Behind.Boss);
        Game.Step(3);
        Game.Key(Key.Escape);
        TapMenu("refresh");
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor(Shows<MazeEntrance>);
        TapMenu("bossList");
        Game.WaitFor(Shows<BossListItemView>);
        Game.Step(1);
        Game.Tap(Shown<BossListItemView>().btn_battle);
        WinBossFight();

        Game.WaitFor(() => Top == MazeMediator.MODULE && Shows<MazeEntrance>());
        Game.Step(1);
        Assert.False(HasButton("bossList"));
    }

    [Fact]
    public void AnExplorationIsCollectedAfterItsTimeWithoutAQuestion()
    {
        SetOutForHalfAnHour();
        Game.WaitFor(() => Game.Texts.Any(text => text.Contains("EXPx45", StringComparison.Ordinal)));

        Game.Tap("Nine Arches");
        Assert.Contains("Your party is out exploring already.", Game.Texts);
        Game.Tap("OK");
        Game.Tap("Preview");
        Game.WaitFor("x45");
        Server.Skip(1790);
        Game.WaitFor("The party is back!", seconds: 120);
        Game.Step(1);
        Game.Tap("0:00:00");
        Game.WaitFor("The party has brought");
        Game.Key(Key.Escape);

        Game.WaitFor("Edit party");
        Assert.DoesNotContain("The party is back!", Game.Texts);
    }

    [Fact]
    public void AnExplorationKnowsHowLongTheMachineSlept()
    {
        SetOutForHalfAnHour();
        Game.WaitFor("0:29:50", seconds: 12);

        Game.Time.Pass(600);
        Game.Step(2);
        Assert.Contains(Game.Texts, text => text.StartsWith("0:19:", StringComparison.Ordinal));
        Game.Time.Pass(1200);
        Game.Step(2);
        Game.Tap("0:00:00");
        Game.WaitFor("The party has brought");
    }

    [Fact]
    public void ASweepStandsInForTheMapAndGoesOnPollingWhenAnswersAreLost()
    {
        VisitCityEvent();
        Game.Tap("Sweep the event");
        string? fair = Sent("CityEventService.enterSweepingInfo")[0]["eventId"];
        // The screen hears of this one when it wants to begin another.
        Proxy.Ask<BaseVO>("CityEventService.startSweeping", new() { ["eventId"] = fair, ["plan"] = "1" });
        TapMenu("sweep_start");
        Game.WaitFor("Your heroes are already in town.");
        Game.Tap("OK");
        Game.WaitFor(() => HasButton("sweep_stop"));
        Game.Key(Key.Escape);
        WaitForHome();
        Server.Skip(1790);
        Server.Trouble.Delay("CityEventService.getSweepingInfo", TimeSpan.FromHours(1), times: 3);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);

        Game.WaitFor("The sweep is over", seconds: 30);
        string score = Shown<CityEventSweepView>().sweepRewardList[1].itemNum.Text;
        Game.Tap("Collect");

        Game.WaitFor(Shows<CityEventCityDetailsView>);
        Assert.Equal(score, Shown<CityEventScoreView>().CurrentCurrencyValue.Text);
    }

    [Fact]
    public void ABossOfTheCityEventScoresAndPaysTheGradeThatItReaches()
    {
        VisitCityEvent(player =>
        {
            CityEvent.Running(player)!.Earn(40);
            MeetBoss(player, 7003, CityEventArea.All[0]);
        });
        BeatABossOfTheList();

        Game.WaitFor("50 reached!");
        Assert.Equal(100, Server.Do(turn => CityEvent.Running(turn.Other(Uid))!.PlayerBoard.ScoreOf(Uid)));
    }

    /// <summary>The step reaches 50 and the boss that it meets 150.</summary>
    [Fact]
    public void TheGradesOfAStepAndOfItsBossAreEachToldOnce()
    {
        VisitCityEvent(player =>
        {
            CityEvent.Running(player)!.Earn(49);
            MeetBoss(player, 7003, CityEventArea.All[2]);
        });
        Server.Trouble.Change("CityEventService.move", reply =>
            reply["drop"] = new JsonObject { ["bossList"] = reply["extraCityEventMove"]!["bossList"]!.DeepClone() });
        Game.Tap(Shown<AreaListItemView>());
        TapMenu("normal");
        WinBossFight();

        foreach (string grade in new[] { "150 reached!", "50 reached!" })
        {
            Game.WaitFor(grade);
            Game.Step(1);
            Game.Tap("OK");
        }

        Game.WaitFor(() => Touch && HasButton("normal"));
        Assert.False(Shows<TierGachaRewardDialog>());
    }

    [Fact]
    public void AWalkKnowsWhatABossOfItsListHasScored()
    {
        VisitCityEvent(player =>
        {
            CityEvent.Running(player)!.Earn(40);
            MeetBoss(player, 7003, CityEventArea.All[0]);
            MeetBoss(player, 7004, CityEventArea.All[0]);
        });
        Game.Tap(Shown<AreaListItemView>());
        BeatABossOfTheList();
        Game.WaitFor("50 reached!");
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor(Shows<BossListItemView>);
        Game.Step(1);
        Game.Key(Key.Escape);

        Game.WaitFor(Shows<QuestingView>);
        Game.WaitFor(() => Shown<CityEventScoreView>().CurrentCurrencyValue.Text == "100");
    }

    private void BeatABossOfTheList()
    {
        TapMenu("cityEventBossList");
        Game.WaitFor(Shows<BossListItemView>);
        Game.Step(1);
        Game.Tap(Shown<BossListItemView>().btn_battle);
        WinBossFight();
    }

    private static void MeetBoss(LocalServer.Players.Player player, int kind, CityEventArea area)
    {
        var boss = LocalServer.Battle.Boss.Of(kind, level: 1, strength: 500);
        (boss.Place, boss.Type) = (area.IdIn(CityEvent.Running(player)!), "city");
        player.Section<CityEventBosses>().Meet(player, boss);
    }

    private int Held(int item) => Server.Players.Look(Uid)!.Section<Backpack>()[item];

    private void Visit(string mapType)
    {
        OpenMap();
        QuestProxy.Instance!.GetMaps(mapType);
        Game.Step(2);
        Game.Tap(World.Root.GetAll<MapListItemView>().First(item => item.questMapVO?.mapType == mapType));
        Game.Step(1.5f);
    }

    private void VisitCityEvent(Action<LocalServer.Players.Player>? change = null)
    {
        Server.Reach(CityEvent.Key, Uid);
        if (change != null)
            ChangePlayer(change);
        Visit(MapKinds.CityEvent);
    }

    private void OpenDoorTo(Behind behind)
    {
        ChangePlayer(player => MazeStops.StandBefore(player, behind));
        Visit(MapKinds.Maze);
        Game.Tap("Ahead");
        Game.Step(1.5f);
    }

    private void TapCell(int index)
    {
        var path = Shown<SecretAreaMapBuilder>();
        Game.Tap(path.GetObject(index) ?? (Component)path.GetCell(index)!);
        Game.Step(4);
    }

    private void StartBattle()
    {
        Game.WaitFor(Shows<VersusAnimView>);
        Game.Step(3);
        TapMenu("battle");
        Game.Step(2);
    }

    private void Continue()
    {
        Game.WaitFor("Continue", seconds: 120);
        Game.Step(1);
        Game.Tap("Continue");
        Game.Step(2);
    }

    private void SetOutForHalfAnHour()
    {
        OpenMap();
        TapMenu("quest_auto_explore");
        Game.Step(1);
        Game.Tap("Nine Arches");
        Game.Tap("0.50H");
        Game.Step(0.5f);
        Game.Tap("OK");
    }
}
