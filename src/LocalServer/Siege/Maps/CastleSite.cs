using Artwork.Pictures.Charts;

namespace LocalServer.Siege.Maps;

/// <summary>A line of castles.table.</summary>
public sealed record CastleSite(int Id, int Clan, int Territory, int X, int Y, Terrain Terrain, int Lord)
{
    public bool IsGate => Lord == 0;
}
