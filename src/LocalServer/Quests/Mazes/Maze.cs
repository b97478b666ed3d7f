namespace LocalServer.Quests.Mazes;

/// <summary>The player's visits to the mazes, and the bosses met there.</summary>
public sealed class Maze() : WaitingBosses(Mode)
{
    public const string Mode = "maze";

    public MazeRun? Run { get; set; }

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.Maze))
            return;
        var map = MapSite.Add(worldMap, "maze", id: "1", name: "destiny.Information.name", picture: "maze");
        if (player.Section<Maze>().IsDone(player))
            MapSite.MarkDone(map);
    }

    [TakesOver("Maze.Entries")]
    public static void TakeOver(EarlierDay day)
    {
        var entries = day.Section<Maze>()?["Entries"];
        foreach (var kind in MazeKind.All)
            day.Count(kind.Mode, entries?[$"{kind.Type}"]);
    }

    /// <summary>No maze can be entered before tomorrow, and no boss waits.</summary>
    private bool IsDone(Player player) =>
        Run == null && !Waiting(player).Any()
        && MazeKind.All.All(kind => DailyTries.Used(player, kind.Mode) >= kind.EntriesADay);
}
