using System.Globalization;
using LocalServer.World;

namespace LocalServer.Rewards;

/// <summary>One line of a loot table: what it gives together, and how likely it is drawn.</summary>
/// <param name="Weight">0 for a line that is given with every draw.</param>
internal sealed record LootRow(int Weight, int Tier, IReadOnlyList<LootRow.Prize> Prizes)
{
    private const string Always = "always";
    private const string Nothing = "-";

    public bool IsCertain => Weight == 0;

    public static LootRow Read(DataRow row) => new(
        row["weight"] == Always ? 0 : row.Number("weight"),
        row.Columns.Contains("tier") ? row.Number("tier") : 1,
        row["goods"] == Nothing ? [] : [.. row["goods"].Split(',', StringSplitOptions.TrimEntries).Select(Prize.Parse)]);

    public static LootRow Of(Goods goods) => new(Weight: 1, Tier: 1, [new Prize(goods, Table: null, goods.Count, goods.Count)]);

    public IEnumerable<Goods> Roll(Random luck) => Prizes.SelectMany(prize =>
    {
        int count = luck.Next(prize.Least, prize.Most + 1);
        return prize.Table == null ? [prize.Goods with { Count = count }] : Loot.Roll(prize.Table, luck, count);
    });

    public IEnumerable<LootChance> Chances(double chance) => Prizes.SelectMany(prize => prize.Table == null
        ? [new LootChance(prize.Goods, chance, Tier)]
        : Loot.Preview(prize.Table).Select(inner => new LootChance(inner.Goods, chance * inner.Chance * (prize.Least + prize.Most) / 2, Tier)));

    /// <summary>Goods ("3_4:100") or draws from a further table ("@cards.3:2"); either count may be a range ("100-300").</summary>
    public sealed record Prize(Goods Goods, string? Table, int Least, int Most)
    {
        public static Prize Parse(string text)
        {
            int colon = text.LastIndexOf(':');
            string what = colon < 0 ? text : text[..colon];
            string[] range = colon < 0 ? ["1"] : text[(colon + 1)..].Split('-');
            int least = int.Parse(range[0], CultureInfo.InvariantCulture);
            int most = int.Parse(range[^1], CultureInfo.InvariantCulture);
            return what.StartsWith('@')
                ? new Prize(default, what[1..], least, most)
                : new Prize(Goods.Parse($"{what}:{range[^1]}"), Table: null, least, most);
        }
    }
}
