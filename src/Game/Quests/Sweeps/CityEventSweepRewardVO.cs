namespace Game.Quests.Sweeps;

/// <summary>What a sweep has gathered.</summary>
public sealed class CityEventSweepRewardVO
{
    public int bosscard;
    public int normalcard;
    public int score;
    public int goldenarse;

    /// <summary>The counters that aren't 0.</summary>
    public IEnumerable<(CityEventSweepRewardItem.RewardType Type, int Count)> Split() => new[]
    {
        (Type: CityEventSweepRewardItem.RewardType.BossCard, Count: bosscard),
        (Type: CityEventSweepRewardItem.RewardType.NormalCard, Count: normalcard),
        (Type: CityEventSweepRewardItem.RewardType.Score, Count: score),
        (Type: CityEventSweepRewardItem.RewardType.GoldEnarse, Count: goldenarse),
    }.Where(gain => gain.Count != 0);
}
