namespace Game.Pvp.Rankings;

/// <summary>A ranked player of an arena, a league or an event.</summary>
public sealed class ArenaRankingVO : PVPBaseVO
{
    public int uid;
    public string? name;

    /// <summary>Below 1 for the unranked.</summary>
    public int rank;

    public int averageATK;
    public string? leader;
    public int points;
    public string? guildName;

    /// <summary>The player's world.</summary>
    public int serverId;

    /// <summary>Victories, which a row shows in place of the points unless this is empty.</summary>
    public string? win;
}
