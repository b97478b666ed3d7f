namespace Game.GuildWar.Classes;

/// <summary>A talent; what its levels cost and give is in <see cref="TalentLevel"/>.</summary>
public sealed class GDS_Talent
{
    public int id;
    public int mainType;
    public string? name;
    public string? desc;
    public string? target;

    /// <summary>One of <see cref="TalentType"/>.</summary>
    public string? subType;

    /// <summary>The talent's place in lists, larger first.</summary>
    public int index;
}
