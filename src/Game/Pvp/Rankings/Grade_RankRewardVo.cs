namespace Game.Pvp.Rankings;

/// <summary>The ranking of the graded arena, which pays each day and at the end of the season.</summary>
public sealed class Grade_RankRewardVo : BaseVO
{
    public List<RankItemInfo>? rankInfo;

    /// <summary>The player's own entry, or nothing while they aren't ranked.</summary>
    public List<RankItemInfo>? userrank;

    /// <summary>The player's rank of today; 0 for none.</summary>
    public int dailyRank;

    public List<ArenaRewardVO>? dailyRewards;
    public List<ArenaRewardVO>? seasonRewards;

    /// <summary>Seconds until the season ends.</summary>
    public int timeCountDown;
}
