namespace Game.GuildWar.Bases;

/// <summary>The building and the kind of post that the leader is filling.</summary>
public sealed class GvGEditMemberStatusVO
{
    public int index;
    public int type;

    /// <summary>0 attack, else defence.</summary>
    public int slotType;

    // Posts taken, and all of them; -1 for any number.
    public int slot;
    public int slotMax;
}
