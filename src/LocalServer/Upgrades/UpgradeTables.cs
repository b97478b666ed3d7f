using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>What it costs to foil, extract and take apart cards, reckoned from their stars.</summary>
internal static class UpgradeTables
{
    private const int Stars = 9;
    private const int Forms = 4;

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var cards = world.Book<CardBook>();
        tables["foil"] = Table(Foiling.RecastTier, Foil);
        tables["cardDecomposition"] = Table(Stars, stars => new JsonObject(Enumerable.Range(1, Forms).Select(form =>
            KeyValuePair.Create<string, JsonNode?>($"evolveLevel{form}", Decomposing.StonesOf(stars).Most))));
        tables["extraction"] = Table(Stars, Extraction);
        tables["CardSacrificeDrop"] = Table(Stars, stars => new JsonObject
        {
            ["shard"] = Text(Decomposing.ShardsOf(stars)),
            ["stone"] = Text(Decomposing.StonesOf(stars)),
        });
        tables["CardSacrificeCards"] = Wire.Map(
            cards.All.GroupBy(card => card.Star).OrderBy(group => group.Key), group => group.Key, group => Wire.List(group.Select(card => card.Id)));
    }

    private static string Text((int Least, int Most) range) => FormattableString.Invariant($"{range.Least}-{range.Most}");

    private static JsonObject Table(int rows, Func<int, JsonObject> row) => Wire.Map(Enumerable.Range(1, rows), i => i, row);

    private static JsonObject Foil(int tier)
    {
        var row = new JsonObject { ["foilTier"] = tier };
        for (int stars = 1; stars <= Stars; stars++)
        {
            row[$"CommonStar{stars}"] = Foiling.CommonLimit(stars, tier);
            row[$"RareStar{stars}"] = Foiling.RareLimit(stars, tier);
        }

        return row;
    }

    private static JsonObject Extraction(int stars) => new(Enumerable.Range(1, Forms).Select(form =>
        KeyValuePair.Create<string, JsonNode?>($"evolve_gold{form}", Extracting.PriceOf(stars, form))));
}
