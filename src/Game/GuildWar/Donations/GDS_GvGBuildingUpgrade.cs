namespace Game.GuildWar.Donations;

/// <summary>The text keys of a building's upgrade.</summary>
public sealed class GDS_GvGBuildingUpgrade
{
    public int ID;
    public string? nameKey;
    public string? descKey;
}
