using LocalServer.World;

namespace LocalServer.Towers.Climb;

/// <summary>The floors' maps, and what stands on them, as clients get them with the static data.</summary>
internal static class TowerTables
{
    private static readonly Cell[] Events = [Cell.Chest, Cell.Monster, Cell.Guards, Cell.Stairs];

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var floors = TowerFloor.All.Where(floor => floor.Plan != null).ToList();
        tables["towerFloorMap"] = new JsonObject { ["1"] = Wire.Map(floors, floor => floor.Id, Describe) };
        tables["towerEvent"] = Wire.Map(
            floors.SelectMany(_ => Events, (floor, cell) => (Floor: floor, Cell: cell)),
            one => EventOf(one.Floor, one.Cell),
            one => new JsonObject { ["imageId"] = PictureOf(one.Floor, one.Cell), ["cost"] = TowerFloor.CostOf(one.Cell) });
    }

    private static JsonObject Describe(TowerFloor floor) => new()
    {
        ["towerId"] = 1,
        ["floorId"] = floor.Id,
        ["orderId"] = floor.Id,
        ["data"] = Map(floor, floor.Plan!).ToJsonString(),
        ["battleBg"] = "bossTower_battle",
        ["vsBg"] = "bossTower_versus",
        ["soundName"] = floor.Kind == FloorKind.Side ? "mus_bosstower_special" : "mus_bosstower_main",
        ["difficultyLevel"] = floor.Kind == FloorKind.Side ? 2 : 1,
    };

    private static JsonObject Map(TowerFloor floor, FloorPlan plan) => new()
    {
        ["row"] = plan.Rows,
        ["column"] = plan.Columns,
        ["bossid"] = floor.Keeper,
        ["map"] = Wire.List(plan.Cells.Select(cell => new JsonObject { ["type"] = TypeOf(cell), ["eventID"] = EventOf(floor, cell) })),
        ["barriers"] = Wire.List(plan.Walls.Order().Select(wall => new JsonObject { ["cell1"] = wall.One, ["cell2"] = wall.Other })),
    };

    private static int EventOf(TowerFloor floor, Cell cell) => Events.Contains(cell) ? floor.Id * 10 + (int)cell : 0;

    private static int TypeOf(Cell cell) => cell switch
    {
        Cell.Chest => 2,
        Cell.Monster or Cell.Guards => 3,
        Cell.Stairs => 4,
        Cell.Entrance => 5,
        Cell.Stove => 7,
        _ => 0,
    };

    private static string PictureOf(TowerFloor floor, Cell cell) => cell switch
    {
        Cell.Chest => "bossTower_chest",
        Cell.Monster => FormattableString.Invariant($"{floor.Monster}"),
        Cell.Guards => FormattableString.Invariant($"{floor.Captain}"),
        _ => FormattableString.Invariant($"{floor.Keeper}"),
    };
}
