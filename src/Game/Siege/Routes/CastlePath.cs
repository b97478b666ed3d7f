namespace Game.Siege.Routes;

/// <summary>One road of a route, in the direction in which it is walked.</summary>
/// <param name="Points">On the map, from where the player will enter the road to its end.</param>
public sealed record CastlePath(string Origin, string Terminal, IReadOnlyList<Vector2> Points)
{
    /// <summary>The steps that are still to be made on it.</summary>
    public int MaxStep => Math.Max(0, Points.Count - 1);

    /// <param name="step">The steps that lie behind the player.</param>
    public static CastlePath Of(CastleGDS map, string origin, string terminal, int step)
    {
        var ids = Find(origin, terminal) ?? Find(terminal, origin)?.Reverse() ?? [];
        var points = ids
            .Select(id => map.castleWayPoints.Find(point => point.id == id))
            .OfType<GDS_CastleWayPoint>()
            .Select(point => new Vector2(point.x, -point.y));
        return new CastlePath(origin, terminal, [.. points.Skip(step)]);

        IEnumerable<string>? Find(string first, string second) => map.castleRoute
            .Find(route => Utils.IntToString(route.castleId_1) == first && Utils.IntToString(route.castleId_2) == second)?.wayPoints?.Trim()
            .Split(',');
    }
}
