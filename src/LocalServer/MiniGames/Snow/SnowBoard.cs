using LocalServer.World;

namespace LocalServer.MiniGames.Snow;

/// <summary>
/// The snowy field: seven rows of twelve cells, the last row before the player's feet. Monsters sleep, wake, walk down a row
/// each turn unless something stands in their way, and hit the player from the last row.
/// </summary>
public sealed class SnowBoard
{
    public const int Rows = 7;
    public const int Columns = 12;
    public const int Cells = Rows * Columns;

    /// <summary>The rows, from the top, in which things stand at first.</summary>
    private const int MonsterRows = 4, HeapRows = 6;

    private const int FirstTarget = 4 * Columns + Columns / 2;

    /// <summary>From here on monsters hit the player.</summary>
    private const int FirstRowInReach = 4;

    /// <summary>By cell: row x 12 + column, from the top left.</summary>
    public SortedDictionary<int, SnowThing> Things { get; set; } = [];

    /// <summary>The board of one line of the table.</summary>
    public static SnowBoard Lay(DataRow level, Random luck)
    {
        var board = new SnowBoard();

        // The player's aim begins in the middle, and the first throw shouldn't miss.
        board.Things.Add(FirstTarget, new SnowThing { Land = SnowThing.Kind.Heap, Health = 1 });
        int health = level.Number("health");
        for (int i = 0; i < level.Number("monsters"); i++)
        {
            int icon = luck.Next(1, level.Number("kinds") + 1);
            board.Place(luck, MonsterRows, new SnowThing
            {
                Land = SnowThing.Kind.Monster,
                Icon = icon,
                Health = health + health * (icon - 1) / 4,
                Attack = level.Number("attack") + icon - 1,
                Sleep = luck.Next(level.Number("sleep") + 1),
            });
        }

        for (int i = 1; i < level.Number("heaps"); i++)
            board.Place(luck, HeapRows, new SnowThing { Land = SnowThing.Kind.Heap, Health = luck.Next(1, level.Number("thick") + 1) });
        return board;
    }

    /// <summary>The cells that a throw up this column hits. All but the arrow burst at the first thing in their way.</summary>
    public int[] Reach(SnowWeapon.Kind weapon, int column)
    {
        int[] inColumn = [.. Things.Keys.Where(cell => cell % Columns == column)];
        if (inColumn.Length == 0)
            return [];

        int first = inColumn[^1];
        return weapon switch
        {
            SnowWeapon.Kind.Sword => Around(first, across: 2, down: 0),
            SnowWeapon.Kind.Arrow => inColumn,
            SnowWeapon.Kind.Wand => Around(first, across: 1, down: 1),
            _ => [],
        };
    }

    /// <summary>Hits a thing, and gives it back if it falls.</summary>
    public SnowThing? Hit(int cell, int damage)
    {
        var thing = Things[cell];
        thing.Health = Math.Max(0, thing.Health - (thing.IsMonster ? damage : 1));
        if (thing.Health > 0)
            return null;
        Things.Remove(cell);
        return thing;
    }

    /// <summary>Leaves so little of each heap that the next hit clears it.</summary>
    public void Flatten()
    {
        foreach (var heap in Things.Values.Where(thing => !thing.IsMonster))
            heap.Health = 1;
    }

    /// <summary>
    /// The monsters' turn: those that were awake walk or attack, and the others are a turn nearer to waking. Gives the cells that
    /// changed by walking, nearest to the player first, and those that attack.
    /// </summary>
    public (int[] Changed, int[] Attacking) Advance()
    {
        var changed = new List<int>();
        var attacking = new List<int>();
        foreach (int start in Things.Keys.Reverse().ToArray())
        {
            var thing = Things[start];
            if (!thing.IsMonster)
                continue;
            if (thing.Sleep > 0)
            {
                thing.Sleep--;
                continue;
            }

            int cell = start + Columns;
            if (cell < Cells && Things.TryAdd(cell, thing))
            {
                Things.Remove(start);
                changed.AddRange([cell, start]);
            }
            else
            {
                cell = start;
            }

            if (cell / Columns >= FirstRowInReach)
                attacking.Add(cell);
        }

        return ([.. changed.Distinct()], [.. attacking.Order()]);
    }

    /// <summary>What the client has to know of a cell.</summary>
    public JsonObject Describe(int cell) => (Things.GetValueOrDefault(cell) ?? new SnowThing()).ToJson();

    private void Place(Random luck, int rows, SnowThing thing)
    {
        int cell;
        do
            cell = luck.Next(rows * Columns);
        while (!Things.TryAdd(cell, thing));
    }

    private int[] Around(int middle, int across, int down)
    {
        (int row, int column) = Math.DivRem(middle, Columns);
        return [.. Things.Keys.Where(cell => Math.Abs(cell / Columns - row) <= down && Math.Abs(cell % Columns - column) <= across)];
    }
}
