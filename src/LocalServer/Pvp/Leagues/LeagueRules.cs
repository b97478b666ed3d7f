using LocalServer.World;

namespace LocalServer.Pvp.Leagues;

/// <summary>A line of "leagues.table".</summary>
/// <param name="Type">Picks the colour and the tab of the history; no two leagues share one.</param>
/// <param name="MostCost">What an enrolled party may cost; null for no limit but the player's mana.</param>
public sealed record LeagueRules(string Key, int Type, bool IsWheelWar, int Level, int? MostCost)
{
    public static IReadOnlyList<LeagueRules> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Pvp", "leagues.table")).Select(row => new LeagueRules(
            row["key"], row.Number("type"), row["wheel"] == "yes", row.Number("level"), row["cost"] == "-" ? null : row.Number("cost"))),
    ];

    public string DayKey => Key + ".day";

    public static JsonArray DescribeDemands(int level, int? mostCost = null) =>
        mostCost is { } cost ? [Demand("Level", level), Demand("Cost", cost)] : [Demand("Level", level)];

    private static JsonObject Demand(string type, int value) =>
        new() { ["requireType"] = type, ["requireParam"] = new JsonArray(LeagueRecords.Number(value)) };
}
