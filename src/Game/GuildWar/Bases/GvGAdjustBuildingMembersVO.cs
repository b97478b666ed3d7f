namespace Game.GuildWar.Bases;

/// <summary>Puts a guild member into a building or takes them out.</summary>
public class GvGAdjustBuildingMembersVO
{
    public int playerId;

    /// <summary>The building.</summary>
    public int index;

    /// <summary>Attack rather than defence.</summary>
    public bool isAttack;

    /// <summary>In rather than out.</summary>
    public bool isAdd;
}
