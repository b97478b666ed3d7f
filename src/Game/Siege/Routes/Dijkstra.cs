namespace Game.Siege.Routes;

/// <summary>Shortest ways between named nodes. Of equal ways the one through the earlier node wins.</summary>
public sealed class Dijkstra(IReadOnlyList<Dijkstra.Edge> edges, IReadOnlyList<string> nodes)
{
    /// <summary>The nodes from start to destination; only the destination when it can't be reached.</summary>
    /// <param name="IgnoreNeighbor">Without it a direct road is taken even when a way round is shorter.</param>
    public List<string> getAdjacentOrNearestPathFromTo(string start, string destination, bool IgnoreNeighbor = false)
    {
        if (!IgnoreNeighbor && edges.Any(edge => edge.Origin == start && edge.Destination == destination))
            return [start, destination];

        var previous = calculateDistance(start);
        List<string> way = [destination];
        while (previous.TryGetValue(way[0], out string? before))
            way.Insert(0, before);
        return way;
    }

    /// <summary>For each node that can be reached, the one before it.</summary>
    private Dictionary<string, string> calculateDistance(string start)
    {
        var distances = new Dictionary<string, double> { [start] = 0 };
        var previous = new Dictionary<string, string>();
        List<string> unsettled = [.. nodes];
        while (unsettled.Where(distances.ContainsKey).MinBy(node => distances[node]) is { } nearest)
        {
            foreach (var edge in edges.Where(edge => edge.Origin == nearest).DistinctBy(edge => edge.Destination))
            {
                double distance = distances[nearest] + edge.Distance;
                if (distance < distances.GetValueOrDefault(edge.Destination, double.MaxValue))
                    (distances[edge.Destination], previous[edge.Destination]) = (distance, nearest);
            }

            unsettled.Remove(nearest);
        }

        return previous;
    }

    /// <summary>Leads one way only.</summary>
    public sealed record Edge(string Origin, string Destination, double Distance);
}
