using LocalServer.World;

namespace LocalServer.Content;

/// <summary>
/// The pictures that each start fetches when they are new: those behind downloads, so that later ones have something to show, and the
/// world map, which takes longer to draw than anybody wants to look at a black screen.
/// </summary>
internal static class EarlyPictures
{
    private const string Misc = "4";

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var resources = tables["ota"]!.AsArray();
        var behindDownloads = tables["OTALoadingBGsConfig"]!.AsArray().Select(scene => (string?)scene!["OTALoadingBGName"]);
        foreach (string? name in behindDownloads.Append("WorldMap"))
            resources.Add(new JsonObject { ["id"] = name, ["type"] = Misc, ["version"] = 1, ["isInitial"] = 1 });
    }
}
