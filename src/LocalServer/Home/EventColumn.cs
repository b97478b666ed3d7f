namespace LocalServer.Home;

/// <summary>
/// The events that take turns on the home screen come there one at a time. The daily chest, which always stands there, is the first.
/// </summary>
internal static class EventColumn
{
    /// <summary>Icons of a higher type are no events.</summary>
    private const int LastType = 10;

    private static readonly Feature[] Places = [Feature.Events, Feature.SecondEvent, Feature.ThirdEvent, Feature.FourthEvent];

    public static void Shorten(Player player, JsonObject home)
    {
        var icons = home["eventInfo"]!.AsArray();
        int surplus = icons.Count(icon => (int)icon!["eventType"]! <= LastType) - Places.Count(player.HasUnlocked);
        // They stand in the order of their types.
        for (; surplus > 0; surplus--)
            icons.RemoveAt(0);
    }
}
