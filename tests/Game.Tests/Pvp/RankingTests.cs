using LocalServer.Players;
using LocalServer.Shop.Payments;

namespace Game.Tests.Pvp;

public sealed class RankingTests : ClientTest
{
    private const int SpeedStone = 10061;

    private readonly List<int> askedPages = [];

    private PlayerBattleRewardView PopUp => (PlayerBattleRewardView)RankRewardMediator.Instance!.ViewComponent!;

    [Fact]
    public void TheLeaderboardScrollsToItsEndOnAFewRowsAndATabStartsAtTheTop()
    {
        var hall = OpenHall();
        hall.list.list.GotoIndex(119);
        Game.WaitFor(() => Ranks(hall).Contains(120));
        Assert.Equal(Enumerable.Range(111, 10), Ranks(hall));

        Game.Tap("Collection");
        Game.WaitFor("Cards discovered");
        Game.Step(2);
        Assert.Equal(Enumerable.Range(1, 10), Ranks(hall));

        Game.Tap(hall.list.Rows.Cast<GeneralLeaderboardItem>().ElementAt(2).viewButton.Object);
        Game.WaitFor(() => Sent("UserService.getOtherInfo").Any());
    }

    [Fact]
    public void AnotherPlayerOfTheSameRankKeepsTheirName()
    {
        Server.Trouble.Change("LeaderboardService.getleaderboard", reply => reply["Myself"]!["rank"] = 1);
        var hall = OpenHall();
        Game.WaitFor(() => hall.myself.Rank == 1);
        Assert.NotEqual(hall.myself.l_name.Text, hall.list.Rows.First().l_name.Text);
    }

    [Fact]
    public void WhatWasBoughtOverTheLeaderboardRaisesThePlayerThereAndANewNameStandsThere()
    {
        var hall = OpenHall();
        Assert.Equal("0", hall.myself.l_point.Text);

        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(1);
        ChangePlayer(player =>
        {
            PaymentActions.Deliver(player, GemPackage.Of(PackageKind.Monthly), player.Now);
            player.Section<Profile>().Name = "Newt";
        });
        Model<ItemProxy>()!.BuyItems(SpeedStone, 1, ShopIndex.Items, ApplicationFacade.ITEM_LIST_UPDATED);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => (hall.myself.l_point.Text, hall.myself.l_name.Text) is (not "0", "Newt"));
    }

    [Fact]
    public void AHiddenNameStaysHiddenAndTheEyeShowsItAgain()
    {
        var hall = OpenHall();
        string name = hall.myself.l_name.Text;
        Game.Tap("Myself/view");
        Game.WaitFor("A masked stranger");
        hall.onCloseClick();

        Open(ApplicationFacade.MODULE_GENERAL_LEADERBOARD);
        Game.WaitFor("A masked stranger");
        Game.Step(1);
        Game.Tap("Myself/view");
        Game.WaitFor(name);
    }

    [Fact]
    public void PagesAreAskedForAnewAtEachOpeningButNotForARankingWithoutThem()
    {
        OpenPopUp(RankRewardMediator.WorldBossConfig());
        Game.Tap("Guild chests");
        PopUp.CloseView();
        Send(RankRewardMediator.SHOW_VIEW, RankRewardMediator.WorldBossConfig());
        PopUp.CloseView();
        Send(RankRewardMediator.SHOW_VIEW, RankRewardMediator.RandomArenaConfig());
        Assert.Equal([0, 2, 0], askedPages);
    }

    [Fact]
    public void GradedContentMarksTheOwnTierAndItsDailyTabGoesWithIt()
    {
        OpenPopUp(RankRewardMediator.RandomArenaConfig());
        List<ArenaRewardVO> daily = Tiers(), season = Tiers();
        Send(RankRewardMediator.SET_CONTENT_GRADE, new Grade_RankRewardVo
        {
            userrank = [new() { rank = 3 }],
            seasonRewards = season,
            dailyRank = 7,
            dailyRewards = daily,
        });
        Game.Tap("Season rewards");
        Assert.Equal([true, false], season.Select(tier => tier.bRankHere));
        Game.Tap("Daily rewards");
        Assert.Equal([false, true], daily.Select(tier => tier.bRankHere));

        Send(RankRewardMediator.SET_CONTENT, new RankRewardVo { rankInfo = [new() { rank = 101, playerName = "Zarifa" }] });
        Game.WaitFor("100+");
        Assert.DoesNotContain("Daily rewards", Game.Texts);

        static List<ArenaRewardVO> Tiers() => [new() { lowRank = 1, highRank = 5 }, new() { lowRank = 6, highRank = 10 }];
    }

    [Fact]
    public void TheCountDownStopsAtZeroAndALateAnswerClosesNothingElse()
    {
        OpenPopUp(RankRewardMediator.RandomArenaConfig());
        Send(RankRewardMediator.SET_CONTENT, new RankRewardVo { timeCountDown = 2 });
        Assert.Equal("0d 00:00:02", PopUp.lab_timeCountDown.Text);
        Game.Step(5);
        Assert.Equal("0d 00:00:00", PopUp.lab_timeCountDown.Text);

        Send(RankRewardMediator.SET_CONTENT, null);
        Send(RankRewardMediator.SET_CONTENT, null);
        Assert.Equal(ApplicationFacade.MODULE_HOME, ProxyManager.GetProxy<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void ARankingHasPagesOfFive()
    {
        OpenPopUp(RankRewardMediator.RandomArenaConfig());
        Send(RankRewardMediator.SET_CONTENT, new RankRewardVo
        {
            rankInfo = [.. Enumerable.Range(1, 11).Select(rank => new RankItemInfo { rank = rank, playerName = $"No. {rank}" })],
        });
        Game.Step(0.5f);
        Assert.Equal(3, PopUp.rankPages.MaxPageNum);
        Assert.Contains("No. 5", Game.Texts);
        Assert.DoesNotContain("No. 6", Game.Texts);

        PopUp.rankPages.SetCurrentPage(2);
        Game.Step(0.5f);
        Assert.Contains("No. 11", Game.Texts);
        Assert.DoesNotContain("No. 5", Game.Texts);
    }

    private static IEnumerable<int> Ranks(GeneralLeaderboard hall) => hall.list.Rows.Cast<GeneralLeaderboardItem>().Select(row => row.Rank);

    private GeneralLeaderboard OpenHall()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_GENERAL_LEADERBOARD);
        Game.WaitFor("Rankings");
        Game.Step(1);
        return Game.Get<GeneralLeaderboard>("GeneralLeaderboard");
    }

    private void OpenPopUp(RankRewardConfig config)
    {
        GoHome();
        RankRewardMediator.Instance!.ToggleSelected = askedPages.Add;
        Send(RankRewardMediator.SHOW_VIEW, config);
        Game.Step(0.5f);
    }
}
