namespace Game.GuildWar.Buildings;

/// <summary>A member whose party stands in one of the guild's buildings.</summary>
public sealed class GvGBuildingDefenderVO
{
    public string? memUid;
    public int classId;
    public int buildingId;
    public string? name;
    public string? deckRank;
    [NotOnWire] public string? buildingName;
}
