using static Game.Towers.Floors.BossTowerMap;

namespace Game.Towers.Floors;

/// <summary>A* over the cells of a floor. Of equally good nodes the one that was found first is taken.</summary>
public static class BossTowerMapFindPath
{
    /// <summary>The cells from the first step to the destination; null without a way, or without a step to take.</summary>
    /// <param name="ignoreDestination">The destination may be a cell that nobody can stand on.</param>
    public static Queue<Position>? FindPath(BossTowerMapVO map, Position from, Position to, bool ignoreDestination)
    {
        List<Node> open = [new(from, null, 0)];
        var closed = new HashSet<Position>();
        while (open.Count > 0 && !open.Exists(node => node.Cell == to))
        {
            var best = open.MinBy(node => node.Steps + Math.Abs(to.x - node.Cell.x) + Math.Abs(to.y - node.Cell.y))!;
            open.Remove(best);
            closed.Add(best.Cell);
            foreach (var next in best.Cell.Neighbours().Where(next => map.Contains(next) && !closed.Contains(next)))
            {
                if ((IsEmpty(map, next) || (ignoreDestination && next == to)) && HasNoBarrier(map, best.Cell, next))
                    Offer(open, new Node(next, best, best.Steps + 1));
            }
        }

        var path = new Stack<Position>();
        for (var node = open.Find(found => found.Cell == to); node?.Parent != null; node = node.Parent)
            path.Push(node.Cell);
        return path.Count == 0 ? null : new Queue<Position>(path);
    }

    private static void Offer(List<Node> open, Node node)
    {
        int known = open.FindIndex(other => other.Cell == node.Cell);
        if (known < 0)
            open.Add(node);
        else if (node.Steps < open[known].Steps)
            open[known] = node;
    }

    private static bool IsEmpty(BossTowerMapVO map, Position cell) =>
        map.map?.ElementAtOrDefault(map.IndexOf(cell))?.type is BossTowerMapVO.CellType.Empty or BossTowerMapVO.CellType.Player;

    private static bool HasNoBarrier(BossTowerMapVO map, Position one, Position other)
    {
        (int a, int b) = (map.IndexOf(one), map.IndexOf(other));
        return map.barriers?.Exists(wall => (wall.cell1, wall.cell2) == (a, b) || (wall.cell1, wall.cell2) == (b, a)) != true;
    }

    private sealed record Node(Position Cell, Node? Parent, int Steps);
}
