namespace Game.Pvp.Rankings;

/// <summary>An entry of a ranking with rewards.</summary>
public sealed class RankItemInfo
{
    /// <summary>From 1.</summary>
    public int rank;

    public string? playerName;

    /// <summary>The score.</summary>
    public int rankCount;

    /// <summary>Below 1 for an entry without a profile, such as a guild.</summary>
    public int userId;
}
