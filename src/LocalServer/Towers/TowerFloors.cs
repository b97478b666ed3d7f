using System.Globalization;
using System.Text.Json.Nodes;
using LocalServer.World;

namespace LocalServer.Towers;

/// <summary>The floors of the boss tower, drawn as letters: "E..M...T ........" and so on, one row of cells after the other.</summary>
internal static class TowerFloors
{
    private const string TowerId = "1";

    /// <summary>The cells by their types in the client; the letters in between are drawn by nobody.</summary>
    private const string Cells = ". TMBE S";

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var floors = new JsonObject();
        var events = new JsonObject();
        foreach (var row in DataRow.Read(DataFiles.PathOf("Towers", "floors.table")))
        {
            int id = row.Number("id");
            floors.Add(id.ToString(CultureInfo.InvariantCulture), new JsonObject
            {
                ["towerId"] = 1,
                ["floorId"] = id,
                ["orderId"] = id,
                ["data"] = Map(row, id).ToJsonString(),
                ["battleBg"] = "bossTower_battle",
                ["vsBg"] = "bossTower_versus",
                ["soundName"] = row["music"],
                ["difficultyLevel"] = row.Number("difficulty"),
            });
            AddEvent(id, 'M', row["monster"], cost: 2);
            AddEvent(id, 'T', "bossTower_chest", cost: 1);
            AddEvent(id, 'B', row["boss"], cost: 5);
        }

        tables["towerFloorMap"] = new JsonObject { [TowerId] = floors };
        tables["towerEvent"] = events;

        void AddEvent(int floor, char cell, string image, int cost) =>
            events.Add(EventOf(floor, cell).ToString(CultureInfo.InvariantCulture), new JsonObject { ["imageId"] = image, ["cost"] = cost });
    }

    private static JsonObject Map(DataRow row, int floor)
    {
        string[] rows = row["rows"].Split(' ');
        return new JsonObject
        {
            ["row"] = rows.Length,
            ["column"] = rows[0].Length,
            ["bossid"] = row.Number("boss"),
            ["map"] = new JsonArray([.. string.Concat(rows).Select(cell => new JsonObject
            {
                ["type"] = Cells.IndexOf(cell),
                ["eventID"] = EventOf(floor, cell),
            })]),
            ["barriers"] = new JsonArray(),
        };
    }

    private static int EventOf(int floor, char cell) => "TMB".Contains(cell) ? floor * 10 + Cells.IndexOf(cell) : 0;
}
