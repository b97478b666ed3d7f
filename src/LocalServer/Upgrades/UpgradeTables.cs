using System.Text.Json.Nodes;
using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>What it costs to foil, extract and take apart cards, reckoned from their stars.</summary>
internal static class UpgradeTables
{
    private const int Stars = 9;
    private const int Forms = 4;

    /// <summary>The row after the four forms is that of a recast.</summary>
    private const int RecastTier = 5;

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var cards = world.Book<CardBook>();
        tables["foil"] = Table(RecastTier, Foil);
        tables["extraction"] = Table(Stars, Extraction);
        tables["CardSacrificeDrop"] = Table(Stars, stars => new JsonObject
        {
            ["shard"] = $"{stars}-{3 * stars}",
            ["stone"] = stars < 4 ? "0-1" : $"{stars / 4}-{stars / 2}",
        });
        tables["CardSacrificeCards"] = Wire.Map(
            cards.All.GroupBy(card => card.Star).OrderBy(group => group.Key), group => group.Key, group => Wire.List(group.Select(card => card.Id)));
    }

    private static JsonObject Table(int rows, Func<int, JsonObject> row) => Wire.Map(Enumerable.Range(1, rows), i => i, row);

    private static JsonObject Foil(int tier)
    {
        var row = new JsonObject { ["foilTier"] = tier };
        for (int stars = 1; stars <= Stars; stars++)
        {
            row[$"CommonStar{stars}"] = 5 * stars * tier;
            row[$"RareStar{stars}"] = stars * tier;
        }

        return row;
    }

    private static JsonObject Extraction(int stars) => new(Enumerable.Range(1, Forms).Select(form =>
        KeyValuePair.Create<string, JsonNode?>($"evolve_gold{form}", 250 * stars * stars * form)));
}
