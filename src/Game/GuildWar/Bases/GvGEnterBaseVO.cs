namespace Game.GuildWar.Bases;

/// <summary>The base of the player's guild.</summary>
public sealed class GvGEnterBaseVO : BaseVO
{
    public GuildInfo? guildInfo;
    public int victoryNum;
    public int failNum;

    /// <summary>Seconds until the battle begins.</summary>
    public int leftTimeSec;

    public bool isWarStart;

    /// <summary>Mana for joining the battle; 0 for a player who has joined it.</summary>
    public int mpCost;

    public int baseId;

    /// <summary>The player's <see cref="GuildMemberType"/>.</summary>
    public int identity;

    public List<GvGBuildingData>? buildList;

    /// <summary>Index of the building where the player stands.</summary>
    public int playerIndex;

    public bool IsLeader => identity == GuildMemberType.LEADER;

    public bool IsManager => identity == GuildMemberType.OFFICER;
}
