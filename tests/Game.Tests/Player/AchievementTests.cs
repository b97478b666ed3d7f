using System.Numerics;
using LocalServer.Players;
using LocalServer.Requests;

namespace Game.Tests.Player;

public sealed class AchievementTests : ClientTest
{
    private const string ClaimAction = "AchieveService.getAchieveReward";

    private static List<AchievementItemView> Rows => [.. World.Root.GetAll<AchievementItemView>().OrderBy(row => row.itemIndex)];

    /// <summary>Each achievement is its id, the one that it follows, and o for open, d for done or c for claimed.</summary>
    [Theory]
    [InlineData("10o 21o", "1")]
    [InlineData("10d 21o", "1 2")]
    [InlineData("10c 21d", "2 1")]
    [InlineData("10c 21c 32o", "3 2")]
    [InlineData("29d", "")]
    [InlineData("10c 20o 40d 30d", "3 4 2 1")]
    public void ChainsShowTheirNextStepAndWhatCanBeClaimedComesFirst(string achievements, string listed)
    {
        var reply = new AchievementVO
        {
            items = [.. achievements.Split(' ').Select(one => new AchievementItemVO
            {
                ID = one[0] - '0', DependencyAchievementID = one[1] - '0',
                TotalStep = 5, CurrentStep = one[2] == 'o' ? 4 : 5, bClaimed = one[2] == 'c',
            })],
        };

        Assert.Equal(listed, string.Join(' ', reply.Listed().Select(item => item.ID)));
    }

    [Fact]
    public void ARefusedClaimIsUndoneAndAPaidOneClearsTheBadge()
    {
        GoHome();
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 4)));
        Open(ApplicationFacade.MODULE_ACHIEVEMENT);
        Game.WaitFor("Rising Star I");
        Server.Trouble.Fail(ClaimAction, ErrorCode.NothingToClaim, times: 1);
        Game.Step(1);
        Game.Tap("Claim");
        Game.WaitFor("OK");
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.Step(1);
        Assert.Equal((true, false), (Rows[0].claimTrigger.Shown, Rows[0].completedMark.Shown));

        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Game.Tap(Rows[0].claimTrigger);
        Game.WaitFor(() => PlayerInfoProxy.GetPlayerInfo()!.gold == gold + 2000);
        Assert.True(Rows[0].completedMark.Shown);

        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => World.Root.GetAll<AchievementView>(hiddenToo: true).Count == 0);
        Assert.False(HomeData!.haveNewAchievement);
    }

    [Fact]
    public void ADoubleClickOpensARowAndLeavesItOpen()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_ACHIEVEMENT);
        Game.WaitFor("Rising Star I");
        Game.Step(1);
        var row = Rows[0];
        Game.Tap(row.showRewardsTrigger);
        Game.Tap(row.showRewardsTrigger);
        Game.Step(1);
        Assert.True(row.rewardsRoot.Active);

        Game.Tap(row.showRewardsTrigger);
        Game.Step(1);
        Assert.False(row.rewardsRoot.Active);
    }

    [Fact]
    public void RowsKeepTheirDistanceWhileTheyOpenAndAreUsedAgain()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_ACHIEVEMENT);
        Game.WaitFor("Rising Star I");
        for (int drags = 0; drags < 12; drags++)
        {
            Game.Step(2);
            if (Rows.Find(row => Game.CanTouch(row.showRewardsTrigger)) is { } closed)
                Game.Tap(closed.showRewardsTrigger);
            Game.Step(0.5f);
            Assert.Equal(7, Rows.Count);
            foreach (var (row, next) in Rows.Zip(Rows.Skip(1)))
                Assert.Equal(row.rewardsRoot.Active ? 370 : 230, row.LocalPosition.Y - next.LocalPosition.Y, 0.1f);
            Game.Drag(new Vector2(300, 200), new Vector2(0, 300));
        }

        Assert.True(Rows[0].itemIndex > 7);
    }
}
