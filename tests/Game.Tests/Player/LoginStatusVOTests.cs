namespace Game.Tests.Player;

public sealed class LoginStatusVOTests
{
    [Fact]
    public void FindsWhatThePlayerGetsInEveryPeriod()
    {
        var status = new LoginStatusVO
        {
            rewards = [Reward(3, 4, 500), Reward(1, 7, 2)],
            gds = [Period(Reward(1, 7, 2)), new(), Period(Reward(1, 7, 1), Reward(1, 7, 2))],
        };

        status.mergeSelfData();

        Assert.Equal(500, status.fix_gold);
        Assert.Equal([true, false, true], status.gds.SelectMany(g => g.rewards ?? []).Select(r => r.getted));
        Assert.Same(status.gds[2].rewards![1], status.fix_reward);
    }

    private static LoginRewardVO Reward(int type, int subtype, int count) =>
        new() { type = type, subtype = subtype, count = count };

    private static LoginStatusVO._gds Period(params LoginRewardVO[] rewards) => new() { rewards = [.. rewards] };
}
