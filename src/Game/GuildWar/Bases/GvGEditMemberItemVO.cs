namespace Game.GuildWar.Bases;

public sealed class GvGEditMemberItemVO
{
    public int uid;

    /// <summary>One of <see cref="GuildMemberType"/>.</summary>
    public int identity;

    public int leader;
    public int classId;
    public string? name;

    /// <summary>Deck rank.</summary>
    public string? rank;

    // Their post: 0 attack, else defence, and its building.
    public int slotType;
    public int index;
    public int type;
}
