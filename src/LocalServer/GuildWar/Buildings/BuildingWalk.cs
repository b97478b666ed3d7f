namespace LocalServer.GuildWar.Buildings;

/// <summary>How far an attacker has come in a building.</summary>
public sealed class BuildingWalk
{
    public int BuildingId { get; set; }

    public int Steps { get; set; }

    /// <summary>Defenders who are beaten.</summary>
    public int Beaten { get; set; }

    /// <summary>The feats that taking the building has brought; 0 until then.</summary>
    public int Prize { get; set; }

    public bool IsBarredIn(LeagueBuilding building) => Beaten < building.Defenders.Count && Steps >= building.StepOf(Beaten);
}
