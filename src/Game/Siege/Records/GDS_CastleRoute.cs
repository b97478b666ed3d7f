namespace Game.Siege.Records;

/// <summary>A road between two castles, walkable both ways.</summary>
public sealed class GDS_CastleRoute
{
    public int eventId;
    public int id;
    public int castleId_1;
    public int castleId_2;

    /// <summary>Its length.</summary>
    public int step;

    /// <summary>Their ids from the first castle to the second, with commas between.</summary>
    public string? wayPoints;
}
