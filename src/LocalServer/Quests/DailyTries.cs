namespace LocalServer.Quests;

/// <summary>Modes that can be begun only so often a day.</summary>
public static class DailyTries
{
    public static int Used(Player player, string mode) => player.Section<Today>()[mode];

    /// <summary>Counts one more, or refuses when this many are used.</summary>
    public static int Take(Player player, string mode, int most)
    {
        Refusal.Unless(Used(player, mode) < most, QuestError.NoTriesLeft);
        return player.Section<Today>().Count(mode);
    }
}
