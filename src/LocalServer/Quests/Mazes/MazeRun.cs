namespace LocalServer.Quests.Mazes;

/// <summary>The room in which a player stands.</summary>
public sealed class MazeRun
{
    private const int DoorsOfRoom = 3;

    /// <summary>The rooms that death throws the player back.</summary>
    private const int Setback = 1;

    /// <summary>A room's doors draw from these without putting back, so no room has death behind two of them.</summary>
    private static readonly Behind[] Lots =
        [Behind.Chest, Behind.Chest, Behind.Chest, Behind.Nothing, Behind.Nothing, Behind.Boss, Behind.Boss, Behind.Death];

    public int Type { get; set; }

    public int Depth { get; set; }

    public int Chests { get; set; }

    /// <summary>The open doors by their numbers, from 1.</summary>
    public Dictionary<int, Behind> Doors { get; set; } = [];

    public static MazeRun Begin(MazeKind kind, Random luck)
    {
        var run = new MazeRun { Type = kind.Type };
        run.LayDoors(luck);
        return run;
    }

    /// <summary>Goes into the next room, or refuses a door that isn't open.</summary>
    public Behind Open(int door, Random luck)
    {
        Refusal.Unless(Doors.TryGetValue(door, out var behind), QuestError.NoSuchDoor);
        Depth = behind == Behind.Death ? Math.Max(0, Depth - Setback) : Depth + 1;
        if (behind == Behind.Angel)
            Doors.Clear();
        else
            LayDoors(luck);
        return behind;
    }

    private void LayDoors(Random luck)
    {
        int[] doors = [.. Enumerable.Range(1, DoorsOfRoom)];
        Behind[] lots = [.. Lots];
        luck.Shuffle(doors);
        luck.Shuffle(lots);
        bool isLast = Depth + 1 == MazeKind.Of(Type).Depth;
        Doors = doors.Take(luck.Next(2, DoorsOfRoom + 1)).Zip(lots).ToDictionary(door => door.First, door => isLast ? Behind.Angel : door.Second);
    }
}
