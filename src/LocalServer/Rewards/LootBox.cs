namespace LocalServer.Rewards;

/// <summary>
/// A box that is drawn from without putting back: a line of its loot table lies in it as often as its weight says. Keep it
/// as a property of a section or record.
/// </summary>
public sealed class LootBox
{
    /// <summary>How often each line of the table has been drawn, by its index.</summary>
    public Dictionary<int, int> Drawn { get; set; } = [];

    /// <summary>What lay in the box at first and what still does, in the order of the table.</summary>
    public IReadOnlyList<Lot> Content(string table) => [.. LootTables.Named(table).Select((row, index) =>
        new Lot([.. row.Chances(1).Select(chance => chance.Goods)], row.Tier, row.Weight, Left(row, index)))];

    public int Left(string table) => LootTables.Named(table).Select(Left).Sum();

    /// <summary>Takes one lot out. An empty box refuses.</summary>
    public Goods[] Draw(string table, Random luck)
    {
        var rows = LootTables.Named(table);
        int left = Left(table);
        Refusal.Unless(left > 0, ErrorCode.NothingToClaim);

        int index = Loot.Pick(rows.Select(Left), luck.Next(left));
        Drawn[index] = Drawn.GetValueOrDefault(index) + 1;
        return Goods.Sum(rows.Where(row => row.IsCertain).Append(rows[index]).SelectMany(row => row.Roll(luck)));
    }

    public void Refill() => Drawn.Clear();

    private int Left(LootRow row, int index) => Math.Max(0, row.Weight - Drawn.GetValueOrDefault(index));

    public sealed record Lot(Goods[] Goods, int Tier, int Total, int Left);
}
