namespace Game.Pvp.Rankings;

/// <summary>A ranking with its reward tiers.</summary>
public sealed class RankRewardVo : BaseVO
{
    /// <summary>The best first.</summary>
    public List<RankItemInfo>? rankInfo;

    /// <summary>The player's own entry, or nothing while they aren't ranked.</summary>
    public List<RankItemInfo>? userrank;

    public List<ArenaRewardVO>? rewardsInfo;

    /// <summary>Seconds until the ranking ends.</summary>
    public int timeCountDown;
}
