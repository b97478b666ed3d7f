using LocalServer.World;

namespace LocalServer.Events;

/// <summary>One event of the event centre.</summary>
/// <param name="Key">Its texts are "event.KEY.name" and "event.KEY.text", its pictures "event_KEY" and "event_KEY_banner".</param>
/// <param name="Line">Its key in the calendar; empty for an event without an end.</param>
/// <param name="Module">Where the player earns the rewards; empty when there is no such screen.</param>
/// <param name="Level">The player level from which it pays.</param>
/// <param name="Points">The key of the points that it rewards; empty unless this is such an event.</param>
internal sealed record GameEvent(int Id, string Key, string Line, string Module, string Position, int Level, string Points, Goods[] Rewards)
{
    private const string None = "-";

    public static IReadOnlyList<GameEvent> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Events", "events.table")).Select(row => new GameEvent(
        row.Number("id"), row["key"], Cell(row, "calendar"), Cell(row, "module"), Cell(row, "position"), row.Number("level"),
        Cell(row, "points"), Goods.List(Cell(row, "rewards"))))];

    /// <summary>The present edition; null for an event without an end.</summary>
    public Period? At(long now) => Line == "" ? null : Calendar.At(Line, now);

    private static string Cell(DataRow row, string column) => row[column] == None ? "" : row[column];
}
