using LocalServer.Deeds;

namespace LocalServer.Tests.Pace;

/// <summary>What each action has brought a player and cost them, so that prices and rewards can be weighed.</summary>
internal sealed class Ledger
{
    private const int Flask = 1, Tea = 2;
    private const int Shown = 8;

    private static readonly (string Name, Func<Player, int> Count)[] Columns =
    [
        ("gold won", now => now.Tally(Deed.GoldGained)),
        ("gold spent", now => now.Tally(Deed.GoldSpent)),
        ("gems won", now => now.Tally(Deed.GemsGained)),
        ("gems spent", now => now.Tally(Deed.GemsSpent)),
        ("tea won", now => now.Tally(Deed.ItemGained, subject: Tea)),
        ("flasks won", now => now.Tally(Deed.ItemGained, subject: Flask)),
        ("flasks drunk", now => now.Tally(Deed.ItemUsed, subject: Flask)),
    ];

    private readonly Dictionary<(string Column, string Action), int> sums = [];
    private readonly int[] counts = new int[Columns.Length];

    /// <summary>For each column its sum and the actions that count most in it.</summary>
    public IEnumerable<string> Lines => sums
        .GroupBy(entry => entry.Key.Column)
        .Select(column => $"{column.Key} {column.Sum(entry => entry.Value)}: "
            + string.Join(", ", column.OrderByDescending(entry => entry.Value).Take(Shown).Select(entry => $"{entry.Key.Action} {entry.Value}")));

    /// <param name="now">The player after the action.</param>
    public void Book(string action, Player now)
    {
        foreach (var (i, (name, count)) in Columns.Index())
        {
            int before = counts[i];
            counts[i] = count(now);
            Add(name, action, counts[i] - before);
        }
    }

    public void Add(string column, string source, int count)
    {
        if (count != 0)
            sums[(column, source)] = sums.GetValueOrDefault((column, source)) + count;
    }
}
