using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Rewards;

/// <summary>All loot tables by name: those of the files, and those that follow from the world's cards and equipment.</summary>
internal static class LootTables
{
    private static readonly Lazy<Dictionary<string, LootRow[]>> All = new(Read);

    public static IReadOnlyCollection<string> Names => All.Value.Keys;

    public static IReadOnlyList<LootRow> Named(string table) =>
        All.Value.GetValueOrDefault(table) ?? throw new KeyNotFoundException($"There is no loot table \"{table}\".");

    private static Dictionary<string, LootRow[]> Read()
    {
        var tables = OfWorld(World.World.Load()).GroupBy(line => line.Table, line => LootRow.Of(line.Goods))
            .ToDictionary(table => table.Key, table => table.ToArray());
        foreach (string file in DataFiles.All("*loot.table"))
        {
            foreach (var table in DataRow.Read(file).GroupBy(row => row["table"], LootRow.Read))
            {
                if (!tables.TryAdd(table.Key, [.. table]))
                    throw new InvalidDataException($"{file}: there is a loot table \"{table.Key}\" already.");
            }
        }

        return tables;
    }

    private static IEnumerable<(string Table, Goods Goods)> OfWorld(World.World world)
    {
        foreach (var card in world.Cards.Where(card => card.EvolveLevel == 1 && !card.IsLesson))
        {
            string table = FormattableString.Invariant($"cards.{card.Star}");
            yield return (table, Goods.Card(card.Id));
            yield return ($"{table}.{((Clan)card.Clan).ToString().ToLowerInvariant()}", Goods.Card(card.Id));
        }

        foreach (var piece in world.AllEquipment)
            yield return (FormattableString.Invariant($"equipment.{piece.Stars}"), Goods.Equipment(piece.Id));
    }
}
