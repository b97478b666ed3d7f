namespace LocalServer.Players;

/// <summary>Whether a player is here: by what they do, for a game can be left open for days.</summary>
internal static class Presence
{
    /// <summary>Noted no more often than this, so that looking at a screen stores nothing.</summary>
    private const int Grain = 10 * Calendar.Minute;

    /// <summary>The player does something. The first time on a day is as good as a sign-in.</summary>
    public static void Note(Player player)
    {
        var profile = player.Section<Profile>();
        if (player.Now - profile.LastSeen < Grain)
            return;
        bool isFirstToday = profile.LastSeen / Calendar.Day != player.Today;
        profile.LastSeen = player.Now;
        if (isFirstToday)
            player.Did(Deed.SignedIn);
    }
}
