using System.Text.Json.Nodes;
using LocalServer.Players;
using LocalServer.Pvp.Arenas;

namespace Game.Tests.Pvp;

public sealed class ArenaScreenTests : ClientTest
{
    private static List<ArenaEntrance> Entrances => World.Root.GetAll<ArenaEntrance>();

    private static List<ArenaRivalListItem> Rivals => World.Root.GetAll<ArenaRivalListItem>();

    [Fact]
    public void AnArenaEndsOnTimeHoweverOftenTheListIsRebuilt()
    {
        OpenLobby(arena => arena["downCount"] = 6);
        var first = Entrances[0].data!;
        Game.Step(3);
        Game.Tap("Ended");
        Game.Tap("Current");
        Assert.Same(first, Entrances[0].data);

        Game.Step(3);
        Assert.DoesNotContain(Entrances, row => row.data == first);
        Game.Tap("Ended");
        Assert.Same(first, Entrances[0].data);
    }

    [Fact]
    public void AnArenaThatOpensWhileThePlayerWaitsShowsItsFee()
    {
        OpenLobby(arena => (arena["arenaStatus"], arena["startDownCount"], arena["costType"], arena["costValue"]) = (3, 4, 2, 777));
        Assert.Contains("Opens in", Game.Texts);
        Game.WaitFor("-777", seconds: 6);
    }

    [Fact]
    public void ALinkSelectsItsArena()
    {
        GoHome(StartingState.Rich);
        int pit = Server.Do(turn => Arena.Listed(turn).First(arena => arena.Rules.Key == "pit").Id);
        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_PVP, $"Arena_{pit}"));
        Game.WaitFor(() => Entrances.Count > 0);
        Assert.Equal("Torchlight Pit", Entrances.Single(row => row.sp_array.Active).lb_name.Text);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(1)]
    public void ALaterReplyMayHaveAnyNumberOfRivals(int count)
    {
        Enter();
        Server.Trouble.Change("ArenaService.refreshSmallArena", reply =>
            reply["rivals"] = new JsonArray([.. Enumerable.Range(0, count).Select(_ => reply["rivals"]![0]!.DeepClone())]));
        Send(ApplicationFacade.MENU_OPTION_ARENA_REFRESH);
        Game.Step(0.5f);
        Game.Tap("refreshDlg/arenaDialog/Refresh");
        Game.WaitFor(() => Rivals.Count == count);
    }

    [Fact]
    public void AFreeBattleIsLegalOnARowThatWasShortBefore()
    {
        Enter();
        var row = Rivals[0];
        row.SetContent(new ArenaRivalItemVO { leader = "1", difficulty = 1, costType = 2, costValue = int.MaxValue }, isglobal: false);
        Assert.False(row.hasEnoughCost);
        row.SetContent(new ArenaRivalItemVO { leader = "1", difficulty = 1, costType = 4, costValue = int.MaxValue }, isglobal: false);
        Assert.True(row.CheckBattleLegal());
    }

    [Fact]
    public void AMissingTicketIsOfferedAndTheBattleFollows()
    {
        Server.Trouble.Change(
            "ArenaService.enterSmallArena", reply => (reply["rivals"]![0]!["costType"], reply["rivals"]![0]!["costValue"]) = (1, 100));
        Enter();
        Game.Tap(Rivals[0].btn_battle);
        Game.WaitFor("Buy and use");
        Assert.Empty(Sent("VSService.getVSInfo"));

        Game.Tap("Buy and use");
        Game.WaitFor(() => World.Root.GetAll<VersusAnimView>().Count > 0);
    }

    [Fact]
    public void ALitEmberBringsItsBonus()
    {
        Enter();
        Assert.Contains("+0%", Game.Texts);
        Game.Tap("Streak");
        Game.WaitFor("Use");
        Game.Tap("Use");
        Game.WaitFor("+10%");
    }

    [Fact]
    public void ARefusedEntranceLeadsBackToTheLobby()
    {
        OpenLobby();
        Server.Trouble.Fail("ArenaService.enterSmallArena", ArenaError.Closed);
        Game.Tap("Enter");
        Game.WaitFor("This arena isn't open just now.");
        Game.Tap("OK");
        Game.WaitFor("Top prize");
    }

    [Fact]
    public void ACityEventWithoutPlayerRanksOpensOnItsGuilds()
    {
        OpenLobby();
        var dialog = World.Root.GetAll<ArenaLobby>()[0].rewardDlg;
        dialog.ShowCityEventRewards(new CityEventRankRewardsVO { eventType = 1, rewards_guild = [new() { lowRank = 4, highRank = 9 }] }, rank: 5);
        Game.WaitFor("Rank 4 - 9");
        Game.Step(0.5f);
        Game.Tap(dialog.tabs[0]);
        Assert.Contains("Rank 4 - 9", Game.Texts);
    }

    [Fact]
    public void RewardsThatWereLeftByWayOfACardAreClosedAtTheNextVisit()
    {
        OpenLobby();
        Game.Tap(DataStr.getString("sidebar.menu.rewards"));
        Game.Step(1);
        Game.Tap("SecondTab");
        Game.Step(1);
        Game.Tap(World.Root.GetAll<CommonReward>().First(reward => reward.IsCard && Game.CanTouch(reward.Object)));
        Game.WaitFor("Enhance");
        Game.Step(1);
        Game.Tap("Enhance");
        Game.WaitFor(() => World.Root.GetAll<PVPRewardDialog>().Count == 0);
        Game.Step(1);
        Game.Key(Key.Escape);
        WaitForHome();

        Visit();
        Assert.Empty(World.Root.GetAll<PVPRewardDialog>());
    }

    private void OpenLobby(Action<JsonNode>? changeFirst = null)
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Change("ArenaService.getBigArena", reply => changeFirst?.Invoke(reply["children"]![0]!));
        Visit();
    }

    private void Visit()
    {
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PVP);
        Game.WaitFor(() => Entrances.Count > 0 && Game.CanTouch(Entrances[0].Object));
    }

    private void Enter()
    {
        OpenLobby();
        Game.Tap("Enter");
        Game.WaitFor(() => Rivals.Count == 3 && Game.CanTouch(Rivals[0].btn_battle.Object));
    }
}
