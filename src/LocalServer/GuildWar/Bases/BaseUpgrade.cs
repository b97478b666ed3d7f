using LocalServer.World;

namespace LocalServer.GuildWar.Bases;

/// <summary>A line of baseUpgrades.table. Items and times are those of the first level.</summary>
/// <param name="Gold">For each level.</param>
public sealed record BaseUpgrade(
    UpgradeKind Kind, string Name, int Step, int[] Gold, Goods[] Items, int Minutes, int GuildLevel, UpgradeKind? After, int AfterLevel)
{
    public static IReadOnlyDictionary<UpgradeKind, BaseUpgrade> All { get; } =
        DataRow.Read(DataFiles.PathOf("GuildWar", "baseUpgrades.table")).Select(Read).ToDictionary(upgrade => upgrade.Kind);

    public int Levels => Gold.Length;

    /// <summary>What the guild has to gather for this level: first the gold, then the items.</summary>
    public Goods[] PriceOf(int level) => [Goods.Gold(Gold[level - 1]), .. Items.Select(item => item with { Count = item.Count * level })];

    public int SecondsFor(int level) => Minutes * Calendar.Minute * level;

    public int GuildLevelFor(int level) => GuildLevel == 0 ? 0 : GuildLevel + level - 1;

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables) => tables["buildUpgrades"] = Wire.Map(
        All.Values,
        upgrade => (int)upgrade.Kind,
        upgrade => new JsonObject
        {
            ["ID"] = (int)upgrade.Kind,
            ["nameKey"] = $"gvg2.upgrade.{upgrade.Name}.name",
            ["descKey"] = $"gvg2.upgrade.{upgrade.Name}.desc",
        });

    private static BaseUpgrade Read(DataRow row)
    {
        int[] after = row["after"] == "-" ? [] : [.. row["after"].Split(':').Select(int.Parse)];
        return new BaseUpgrade(
            (UpgradeKind)row.Number("id"), row["name"], row.Number("step"),
            [.. row["gold"].Split(',').Select(int.Parse)], [.. Goods.List(row["items"])], row.Number("minutes"), row.Number("guildLevel"),
            after.Length == 0 ? null : (UpgradeKind)after[0], after.ElementAtOrDefault(1));
    }
}
