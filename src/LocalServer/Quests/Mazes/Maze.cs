namespace LocalServer.Quests.Mazes;

/// <summary>The player's visits to the mazes, and the bosses met there.</summary>
public sealed class Maze() : WaitingBosses(Mode)
{
    public const string Mode = "maze";

    /// <summary>By the maze's type.</summary>
    public Dictionary<int, DailyTries> Entries { get; set; } = [];

    public MazeRun? Run { get; set; }

    public DailyTries EntriesOf(MazeKind kind) => Entries[kind.Type] = Entries.GetValueOrDefault(kind.Type) ?? new DailyTries();

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (player.HasUnlocked(Feature.Maze))
            MapSite.Add(worldMap, "maze", id: "1", name: "destiny.Information.name", picture: "maze");
    }
}
