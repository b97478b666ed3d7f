namespace LocalServer.Home;

/// <summary>Adverts that bring a reward, some a day.</summary>
public sealed class Adverts
{
    private const int PerDay = 5;
    private const int Level = 4;
    private const int IconType = 20;
    private const string Reward = "3_6:2";

    public int Watched { get; set; }

    /// <summary>The day on which they were watched, counted from 1970.</summary>
    public long Day { get; set; }

    public JsonObject Describe(Player player)
    {
        int watched = Day == player.Today ? Watched : 0;
        return new JsonObject { ["id"] = 1, ["maxCount"] = PerDay, ["watchCount"] = watched, ["leftCount"] = PerDay - watched };
    }

    [Action("AdServingService.getWatchAdInfo")]
    public static void GetInfo(Request request, JsonObject reply)
    {
        reply["watchAdInfo"] = request.Player.Section<Adverts>().Describe(request.Player);
        reply["rewards"] = Reward;
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (!IsOffered(player))
            return;
        home["watchAdInfo"] = player.Section<Adverts>().Describe(player);
        // The icon has no end of its own: it goes with the last advert.
        HomeIcons.Add(home, IconType, seconds: 0, subtype: 0);
    }

    private static bool IsOffered(Player player) => player.Section<Progress>().Level >= Level;
}
