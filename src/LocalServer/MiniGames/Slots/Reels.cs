using LocalServer.World;

namespace LocalServer.MiniGames.Slots;

/// <summary>The machine's symbols and its luck. Three of a kind on the line win.</summary>
public static class Reels
{
    public const int Count = 3;

    private const int AllChances = 1000;

    private static readonly DataRow[] Symbols = [.. DataRow.Read(DataFiles.PathOf("MiniGames", "slots.table"))];

    /// <param name="reel">From 1.</param>
    public static IEnumerable<string> OrderOf(int reel) => Symbols.OrderBy(row => row.Number($"reel{reel}")).Select(row => row["symbol"]);

    /// <summary>The symbols on the line, an empty one for a reel that stops between two, and how often the bet comes back.</summary>
    public static (string[] Line, int Rate) Draw(Random luck)
    {
        int chance = luck.Next(AllChances);
        foreach (var row in Symbols)
        {
            chance -= row.Number("chance");
            if (chance < 0)
                return ([.. Enumerable.Repeat(row["symbol"], Count)], row.Number("rate"));
        }

        string[] line = luck.GetItems<string>([.. Symbols.Select(row => row["symbol"]), ""], Count);
        if (line.Distinct().Count() == 1)
            line[^1] = "";
        return (line, 0);
    }
}
