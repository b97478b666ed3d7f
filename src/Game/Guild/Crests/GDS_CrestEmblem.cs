namespace Game.Guild.Crests;

public sealed class GDS_CrestEmblem
{
    public int CrestEmblemID;

    /// <summary>1 and 2 emblems of these clans, anything else a boss emblem.</summary>
    public int CrestType;

    public bool IsPremium;
    public string? CrestImageName;
    public int Version;
}
