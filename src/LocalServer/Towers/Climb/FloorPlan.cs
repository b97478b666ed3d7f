namespace LocalServer.Towers.Climb;

/// <summary>
/// The cells and walls of a floor; a cell's index counts row after row. A plan follows from its seed, and a stove or wall is
/// only put where everything can still be reached.
/// </summary>
public sealed class FloorPlan
{
    private const int CellsPerStove = 14, CellsPerWall = 3;

    private readonly Cell[] cells;
    private readonly HashSet<(int, int)> walls = [];

    public FloorPlan(int seed, int rows, int columns, int chests, int foes)
    {
        (Rows, Columns, cells) = (rows, columns, new Cell[rows * columns]);
        var luck = new Random(seed);
        bool startsLeft = seed % 2 == 1;
        int entrance = luck.Next(rows) * columns + (startsLeft ? 0 : columns - 1);
        Start = entrance + (startsLeft ? 1 : -1);
        Stairs = luck.Next(rows) * columns + (startsLeft ? columns - 1 : 0);
        (cells[entrance], cells[Stairs]) = (Cell.Entrance, Cell.Stairs);
        PutStoves(luck);
        PutWalls(luck, entrance);
        PutChestsAndFoes(luck, chests, foes);
    }

    public int Rows { get; }

    public int Columns { get; }

    /// <summary>Where the player stands at first.</summary>
    public int Start { get; }

    public int Stairs { get; }

    public IReadOnlyList<Cell> Cells => cells;

    /// <summary>The lower index first.</summary>
    public IReadOnlyCollection<(int One, int Other)> Walls => walls;

    /// <summary>The neighbours without a wall between.</summary>
    public IEnumerable<int> Beside(int cell) => Around(cell).Where(other => !walls.Contains((Math.Min(cell, other), Math.Max(cell, other))));

    /// <summary>The fewest steps to each cell that can be reached over open ones.</summary>
    public Dictionary<int, int> Distances(int from, Func<int, bool> isOpen)
    {
        var steps = new Dictionary<int, int> { [from] = 0 };
        var waiting = new Queue<int>([from]);
        while (waiting.TryDequeue(out int cell))
        {
            foreach (int next in Beside(cell).Where(next => isOpen(next) && steps.TryAdd(next, steps[cell] + 1)))
                waiting.Enqueue(next);
        }

        return steps;
    }

    private IEnumerable<int> Around(int cell) => new[] { cell - Columns, cell - 1, cell + 1, cell + Columns }
        .Where(other => other >= 0 && other < cells.Length && (other / Columns == cell / Columns || other % Columns == cell % Columns));

    private bool IsInOnePiece()
    {
        var reached = Distances(Start, cell => cells[cell] == Cell.Free);
        return reached.Count == cells.Count(cell => cell == Cell.Free) && Beside(Stairs).Any(reached.ContainsKey);
    }

    private int[] FreeCells(Random luck)
    {
        int[] free = [.. Enumerable.Range(0, cells.Length).Where(cell => cells[cell] == Cell.Free && cell != Start)];
        luck.Shuffle(free);
        return free;
    }

    private void PutStoves(Random luck)
    {
        foreach (int cell in FreeCells(luck).Take(cells.Length / CellsPerStove))
        {
            cells[cell] = Cell.Stove;
            if (!IsInOnePiece())
                cells[cell] = Cell.Free;
        }
    }

    private void PutWalls(Random luck, int entrance)
    {
        (int, int)[] edges = [.. Enumerable.Range(0, cells.Length).SelectMany(cell => Around(cell)
            .Where(other => other > cell && cell != entrance && other != entrance)
            .Select(other => (cell, other)))];
        luck.Shuffle(edges);
        foreach (var edge in edges.TakeWhile(_ => walls.Count < cells.Length / CellsPerWall))
        {
            walls.Add(edge);
            if (!IsInOnePiece())
                walls.Remove(edge);
        }
    }

    /// <summary>Chests lie in the narrowest corners, and the first foes stand before them.</summary>
    private void PutChestsAndFoes(Random luck, int chests, int foes)
    {
        int[] corners = [.. FreeCells(luck).OrderBy(cell => Beside(cell).Count(other => cells[other] == Cell.Free)).Take(chests)];
        foreach (int corner in corners)
            cells[corner] = Cell.Chest;

        int[] free = FreeCells(luck);
        var posts = corners.SelectMany(corner => Beside(corner).Intersect(free).Take(1)).Union(free).Take(foes);
        foreach (var (number, post) in posts.Index())
            cells[post] = number % 2 == 0 ? Cell.Monster : Cell.Guards;
    }
}
