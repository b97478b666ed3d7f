namespace Game.Player.LoginRewards;

/// <summary>The login bonus.</summary>
public sealed class RewardInterVO
{
    public List<DailyBonusVO>? gds;

    /// <summary>0 while today's bonus waits.</summary>
    public int todayGot;

    public DailyBonusVO? today;
    public DailyBonusVO? tomorrow;
    public int TimeInSecForVIP = -1;

    /// <summary>The bonuses on offer, the next one first.</summary>
    public List<DailyBonusVO>? bounds;

    public bool HasCollectReward => bounds is [{ countDown: < 0 }, ..];

    public void MarkCollected()
    {
        todayGot = 1;
        if (HasCollectReward)
            bounds!.RemoveAt(0);
    }
}
