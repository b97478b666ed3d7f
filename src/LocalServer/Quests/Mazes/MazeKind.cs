using LocalServer.World;

namespace LocalServer.Quests.Mazes;

/// <summary>The golden or the silver maze. Its loot tables are "maze.NAME.boss" and "maze.NAME.end".</summary>
/// <param name="Type">The client's number.</param>
/// <param name="Key">The item that each door takes.</param>
/// <param name="FreeKeys">Come with the first entry of a day, or with the first look into a maze of another day.</param>
/// <param name="Depth">The doors between the first room and the last.</param>
/// <param name="Strength">Of a party for which its bosses are a match.</param>
public sealed record MazeKind(int Type, string Name, int Key, int FreeKeys, int Chest, int Depth, int EntriesADay, int Strength)
{
    public static IReadOnlyList<MazeKind> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "mazes.table")).Select(row => new MazeKind(
            row.Number("type"), row["name"], row.Number("key"), row.Number("freeKeys"), row.Number("chest"), row.Number("depth"),
            row.Number("entries"), row.Number("strength"))),
    ];

    /// <summary>Under which its tries of the day are counted.</summary>
    public string Mode => FormattableString.Invariant($"maze {Type}");

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var kind in All)
            texts.Fill($"maze.{kind.Name}", kind.Depth);
    }

    public static MazeKind Of(int type) => All.FirstOrDefault(kind => kind.Type == type) ?? throw new Refusal(ErrorCode.NotThere);
}
