using Artwork.Pictures.Charts;
using LocalServer.World;

namespace LocalServer.Quests;

/// <summary>A spot of the world map: a city's, or one that is kept free for another mode.</summary>
/// <param name="Key">The city's id, or the "mapType" of the mode's map.</param>
public sealed record MapSite(string Key, int X, int Y, Terrain Terrain, string? Landmark)
{
    private const int FirstTowns = 4;

    public static IReadOnlyList<MapSite> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Quests", "sites.table")).Select(Read)];

    /// <summary>
    /// Puts a mode's map on its spot, from a method with <c>[AddsTo(SharedRecord.WorldMap)]</c>. Returns the map's record, for
    /// whatever else its type has.
    /// </summary>
    /// <param name="name">A text's key; of a city event or world boss, the text itself.</param>
    /// <param name="picture">Names the download "misc/cityIcon_PICTURE"; without one the client shows a town.</param>
    public static JsonObject Add(JsonObject worldMap, string mapType, string id, string name, string picture = "")
    {
        var site = All.Single(site => site.Key == mapType);
        var map = new JsonObject
        {
            ["id"] = id,
            ["mapType"] = mapType,
            ["x"] = site.X,
            ["y"] = site.Y,
            ["extraMapInfo"] = new JsonObject { ["name"] = name, ["cityIconName"] = picture },
        };
        worldMap["maps"]!.AsArray().Add(map);
        return map;
    }

    /// <summary>
    /// Lets "Quest" on the home screen lead to a place of <see cref="Add"/> while it is open. Those who still look for their first towns
    /// aren't led away from the road: they find the place on the map.
    /// </summary>
    public static void LeadTo(Player player, JsonObject home, string mapType, string id, int secondsLeft)
    {
        var lastOfFirstTowns = QuestMap.All.Where(map => map.Set == QuestMap.NormalSet).ElementAt(FirstTowns - 1);
        if (player.Section<QuestLog>().HasFinished(lastOfFirstTowns))
            home["questActivity"] = new JsonObject { ["id"] = id, ["mapType"] = mapType, ["eventModel"] = "normal", ["countdown"] = secondsLeft };
    }

    /// <summary>Marks a place of <see cref="Add"/> where nothing is left to do today.</summary>
    public static void MarkDone(JsonObject map) => map["extraMapInfo"]!["eventIconName"] = "quest_status_3";

    /// <summary>The land as the picture of a map set shows it: all spots, and a road through those where the set has a city.</summary>
    internal static IReadOnlyList<Spot> PlacesOf(string set) =>
    [
        .. All.Select(site => new Spot(
            site.X, site.Y, site.Terrain, site.Landmark, IsOnRoad: QuestMap.All.Any(map => map.Set == set && (map.X, map.Y) == (site.X, site.Y)))),
    ];

    private static MapSite Read(DataRow row)
    {
        var city = QuestMap.All.FirstOrDefault(map => map.Id == row["site"]);
        var (x, y) = city == null ? (row.Number("x"), row.Number("y")) : (city.X, city.Y);
        return new MapSite(row["site"], x, y, row.Choice<Terrain>("terrain"), row["landmark"] == "-" ? null : row["landmark"]);
    }
}
