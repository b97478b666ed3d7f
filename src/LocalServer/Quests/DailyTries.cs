namespace LocalServer.Quests;

/// <summary>How often something was begun on the last day on which it was.</summary>
public sealed class DailyTries
{
    public long Day { get; set; }

    public int Count { get; set; }

    public int UsedBy(Player player) => Day == player.Today ? Count : 0;

    /// <summary>Counts one more, or refuses when so many are used.</summary>
    public void Take(Player player, int most)
    {
        int used = UsedBy(player);
        Refusal.Unless(used < most, QuestError.NoTriesLeft);
        (Day, Count) = (player.Today, used + 1);
    }
}
