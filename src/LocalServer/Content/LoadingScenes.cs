using LocalServer.World;

namespace LocalServer.Content;

/// <summary>The pictures behind downloads. Each start fetches those that are new, so that later ones have something to show.</summary>
internal static class LoadingScenes
{
    private const string Misc = "4";

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var resources = tables["ota"]!.AsArray();
        foreach (var scene in tables["OTALoadingBGsConfig"]!.AsArray())
            resources.Add(new JsonObject { ["id"] = (string?)scene!["OTALoadingBGName"], ["type"] = Misc, ["version"] = 1, ["isInitial"] = 1 });
    }
}
