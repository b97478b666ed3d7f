using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Pvp.Arenas;

/// <summary>A line of "arenas.table".</summary>
/// <param name="Decks">The deck ranks that it admits; empty for all.</param>
public sealed record ArenaRules(int Id, string Key, string[] Decks, Goods? Fee, Goods Price, int FreeBattles, int Battles)
{
    public const int Ticket = 3;

    private static readonly ILookup<string, MightTier> AllTiers = DataRow.Read(DataFiles.PathOf("Pvp", "arenaMight.table"))
        .ToLookup(row => row["arena"], row => new MightTier(row.Number("might"), "arena.rating." + row["rating"], Goods.List(row["rewards"])));

    public static IReadOnlyList<ArenaRules> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Pvp", "arenas.table")).Select(Read)];

    /// <summary>Names its board, its line of the calendar and its texts.</summary>
    public string Board => "arena." + Key;

    public IEnumerable<MightTier> Tiers => AllTiers[Key];

    private (int Least, int Most) Levels => BoardRules.All[Board].Levels;

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var arena in All)
            texts.Fill($"arena.{arena.Key}.desc", arena.FreeBattles, arena.Battles, arena.Price.Count);
    }

    public bool Admits(Player player) => Admits(player.Section<Progress>().Level, Parties.Current(player).Rank);

    public bool Admits(int level, string deckRank) => AdmitsLevel(level) && AdmitsDeck(deckRank);

    /// <summary>The requirements, and which of them the player doesn't meet.</summary>
    public JsonArray DescribeDemands(Player player)
    {
        var demands = new JsonArray(new JsonObject
        {
            ["type"] = "Level",
            ["min"] = Levels.Least,
            ["max"] = Math.Min(Levels.Most, PlayerLevel.Highest),
            ["locked"] = !AdmitsLevel(player.Section<Progress>().Level),
        });
        if (Decks.Length > 0)
            demands.Add(
                new JsonObject { ["type"] = "Deck", ["parameters"] = Wire.List(Decks), ["locked"] = !AdmitsDeck(Parties.Current(player).Rank) });
        return demands;
    }

    private static ArenaRules Read(DataRow row) => new(
        row.Number("id"), row["key"], row["decks"] == "-" ? [] : row["decks"].Split(','), row["fee"] == "-" ? null : Goods.Parse(row["fee"]),
        Goods.Parse(row["price"]), row.Number("free"), row.Number("battles"));

    private bool AdmitsLevel(int level) => level >= Levels.Least && level <= Levels.Most;

    private bool AdmitsDeck(string rank) => Decks.Length == 0 || Decks.Contains(rank);

    /// <param name="NameKey">The text of its name.</param>
    public sealed record MightTier(int Might, string NameKey, Goods[] Rewards);
}
