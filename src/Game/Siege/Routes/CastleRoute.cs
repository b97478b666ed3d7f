namespace Game.Siege.Routes;

/// <summary>The shortest way from where the player stands to their destination. It has no roads when they are there or can't get there.</summary>
public sealed class CastleRoute
{
    /// <summary>The node of a player who stands between two castles.</summary>
    private const string OnTheRoad = "here";

    public CastleRoute(CastleGDS map, UserCastle place)
    {
        List<string> nodes = [.. map.castleList.Select(castle => Utils.IntToString(castle.id))];
        List<Dijkstra.Edge> edges = [.. map.castleRoute.SelectMany(BothWays)];
        string start = place.ReachedCastle();
        if (start == "")
        {
            nodes.Add(start = OnTheRoad);
            edges.AddRange(new(OnTheRoad, place.from, place.step), new(OnTheRoad, place.to, place.totalSteps - place.step));
        }

        var way = new Dijkstra(edges, nodes).getAdjacentOrNearestPathFromTo(start, place.destination);
        pathList = [.. way.Zip(way.Skip(1), Path)];
        MarcherPosition = start == OnTheRoad ? Path(OnTheRoad, place.to).Points.FirstOrDefault() : map.Find(start)?.Place() ?? Vector2.Zero;

        CastlePath Path(string origin, string terminal) =>
            origin != OnTheRoad ? CastlePath.Of(map, origin, terminal, step: 0)
            : terminal == place.to ? CastlePath.Of(map, place.from, place.to, place.step)
            : CastlePath.Of(map, place.to, place.from, place.totalSteps - place.step);
    }

    public IReadOnlyList<CastlePath> pathList { get; }

    public Vector2 MarcherPosition { get; }

    public CastlePath? GetCurPath() => pathList.Count > 0 ? pathList[0] : null;

    public int GetRouteTotalSteps() => pathList.Sum(path => path.MaxStep);

    private static Dijkstra.Edge[] BothWays(GDS_CastleRoute road)
    {
        (string one, string other) = (Utils.IntToString(road.castleId_1), Utils.IntToString(road.castleId_2));
        return [new(one, other, road.step), new(other, one, road.step)];
    }
}
