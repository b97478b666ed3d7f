namespace Game.Siege.Records;

/// <summary>Where a step of a road ends, in pixels of the map, y downwards.</summary>
public sealed class GDS_CastleWayPoint
{
    public string? id;
    public int x;
    public int y;
}
