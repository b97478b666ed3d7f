using LocalServer.World;

namespace LocalServer.GuildWar.Bases;

/// <summary>A line of buildings.table.</summary>
public sealed record BuildingKind(int Type, string Name, int Life, int Attackers, int Defenders, int Points, UpgradeKind[] Upgrades, int[] Places)
{
    public const int Hall = 1, Forge = 4, Kitchen = 5;
    public const int HighestLevel = 3;
    public const int NoLimit = -1;

    public static IReadOnlyDictionary<int, BuildingKind> All { get; } = DataRow.Read(DataFiles.PathOf("GuildWar", "buildings.table"))
        .Select(row => new BuildingKind(
            row.Number("type"), row["name"], row.Number("life"), row.Number("attackers"), row.Number("defenders"), row.Number("points"),
            [.. row["upgrades"].Split(',').Select(Enum.Parse<UpgradeKind>)], [.. row["places"].Split(',').Select(int.Parse)]))
        .ToDictionary(kind => kind.Type);

    /// <summary>First the damaged building, then one for each level from 0, which no building has.</summary>
    private IEnumerable<string> Pictures =>
        [$"GVG_building_{Name}_damaged", .. Enumerable.Range(0, HighestLevel + 1).Select(level => $"GVG_building_{Name}_{Math.Max(1, level)}")];

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        tables["GvGBuildingType"] = Wire.List(All.Values.Select(kind => new JsonObject
        {
            ["type"] = kind.Type,
            ["name"] = $"gvg2.building.{kind.Name}.name",
            ["desc"] = $"gvg2.building.{kind.Name}.desc",
            ["destroy_pts"] = kind.Points,
            ["modelsName"] = Wire.List(kind.Pictures),
        }));

        var layouts = new JsonObject();
        foreach (string picture in All.Values.SelectMany(kind => kind.Pictures).Union(["GVG_building_hidden", "GVG_building_destroyed"]))
            layouts[picture] = Layout(lift: 80, width: 340, height: 320);
        foreach (int type in All.Keys)
            layouts[$"GVG_building_noShadow_{type}"] = Layout(lift: 0, width: 160, height: 160);
        tables["GvGBuildingsImgConfig"] = layouts;
    }

    // The client takes the width of the touch area from "CollisionH", and its height from "CollisionW".
    private static JsonObject Layout(int lift, int width, int height) => new()
    {
        ["CenterPosX"] = 0, ["CenterPosY"] = lift, ["CollisionX"] = 0, ["CollisionY"] = lift / 2, ["CollisionW"] = height, ["CollisionH"] = width,
    };
}
