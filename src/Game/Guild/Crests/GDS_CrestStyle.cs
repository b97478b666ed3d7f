namespace Game.Guild.Crests;

/// <summary>A shield shape that a guild's crest can have.</summary>
public sealed class GDS_CrestStyle
{
    public int CrestStyleID;
    public bool IsPremium;
    public string? CrestStyleImageName;
    public int Version;
}
