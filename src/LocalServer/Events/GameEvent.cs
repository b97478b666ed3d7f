using LocalServer.World;

namespace LocalServer.Events;

/// <summary>One event of the event centre.</summary>
/// <param name="Key">Its texts are "event.KEY.name" and "event.KEY.text", its pictures "event_KEY" and "event_KEY_banner".</param>
/// <param name="Days">How long one edition lasts; the next one follows at once. 0 for an event without an end.</param>
/// <param name="Module">Where the player earns the rewards; empty when there is no such screen.</param>
/// <param name="Level">The player level from which on it pays.</param>
/// <param name="Spending">What the player is rewarded for spending, if this is such an event.</param>
internal sealed record GameEvent(int Id, string Key, int Days, string Module, string Position, int Level, PlayerValue? Spending, Goods[] Rewards)
{
    private const string None = "-";

    public static IReadOnlyList<GameEvent> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Events", "events.table")).Select(row => new GameEvent(
        row.Number("id"), row["key"], row.Number("days"), Cell(row, "module"), Cell(row, "position"), row.Number("level"),
        row["spending"] == None ? null : row.Choice<PlayerValue>("spending"), Goods.List(Cell(row, "rewards"))))];

    private long Seconds => (long)Days * Player.SecondsPerDay;

    /// <summary>Counts the editions of an event that comes again and again.</summary>
    public long EditionAt(long now) => Days == 0 ? 0 : now / Seconds;

    public long SecondsLeft(long now) => Days == 0 ? 0 : Seconds - now % Seconds;

    private static string Cell(DataRow row, string column) => row[column] == None ? "" : row[column];
}
