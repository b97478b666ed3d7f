namespace Game.Siege.Records;

/// <summary>The map of a season. The order of its lists decides between ways of equal length.</summary>
public sealed class CastleGDS
{
    public CastleCommon? castleCommon;
    public List<GDS_CastleInfo> castleList = [];
    public List<GDS_CastleRoute> castleRoute = [];
    public List<GDS_CastleWayPoint> castleWayPoints = [];

    public GDS_CastleInfo? Find(string? castleId) => castleList.Find(castle => Utils.IntToString(castle.id) == castleId);
}
