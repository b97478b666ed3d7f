namespace Game.GuildWar.Buildings;

/// <summary>The guild's own buildings while it prepares for the battle.</summary>
public sealed class GvGOwnBuildingPageVO : BaseVO
{
    public List<GvGBuildingVO>? buildings;

    /// <summary>The id of the building that the player defends; negative for none.</summary>
    public int myBuindingIdx;

    /// <summary>One of <see cref="GuildMemberType"/>.</summary>
    public int memberType;
}
