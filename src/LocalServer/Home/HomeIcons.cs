namespace LocalServer.Home;

/// <summary>The column of event icons on the home screen. A mode adds its own, so an icon shows only if its mode answers.</summary>
public static class HomeIcons
{
    /// <summary>Shows the icon to players who have unlocked the feature, for as long as this line of the calendar runs.</summary>
    /// <param name="type">Chooses the picture, and in the client's table of events what a tap opens.</param>
    public static void AddWhileRunning(Player player, JsonObject home, Feature feature, string key, int type)
    {
        if (player.HasUnlocked(feature) && Calendar.At(key, player.Now) is { IsRunning: true } period)
            Add(home, type, period.Left(player.Now), subtype: 1);
    }

    public static void Add(JsonObject home, int type, int seconds, int subtype)
    {
        var icons = (home["eventInfo"] ??= new JsonArray()).AsArray();
        int place = icons.Count(icon => (int)icon!["eventType"]! < type);
        icons.Insert(place, new JsonObject { ["eventType"] = type, ["countDown"] = seconds, ["subtype"] = subtype });
    }
}
