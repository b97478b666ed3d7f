namespace LocalServer.Home;

/// <summary>New levels open new places, and the steward says a word about each when the player comes home.</summary>
public sealed class LevelNews
{
    /// <summary>The level up to which she has spoken; 0 for those who were there before she began to.</summary>
    public int Level { get; set; }

    [StartsWith(StartingState.New)]
    [StartsWith(StartingState.Rich)]
    public static void Begin(Player player) => player.Section<LevelNews>().Level = player.Section<Progress>().Level;

    /// <summary>Whoever has risen by several levels hears of one at a time.</summary>
    public void Tell(Player player, JsonObject home)
    {
        int level = player.Section<Progress>().Level;
        int next = Level == 0 ? 0 : Unlocks.Between(Level, level).FirstOrDefault();
        if (next > 0)
            home["newLevel"] = next;
        Level = next > 0 ? next : level;
    }
}
