using LocalServer.World;

namespace LocalServer.Time;

/// <summary>
/// What runs when, by the clock alone. Its lines are in the "calendar.table" of each subsystem, with the columns of a
/// <see cref="CalendarLine"/>: "war | 5h | 30m | enrol 1h, battle 2h 30m | -" begins every five hours, first at 00:30 on the
/// first day of 1970, and rests for the last hour and a half.
/// </summary>
public static class Calendar
{
    public const int Minute = 60;
    public const int Hour = 60 * Minute;
    public const int Day = 24 * Hour;

    private static readonly Dictionary<string, CalendarLine> ByKey =
        DataFiles.All("*calendar.table").SelectMany(DataRow.Read).Select(CalendarLine.Read).ToDictionary(line => line.Key);

    public static IReadOnlyCollection<CalendarLine> Lines => ByKey.Values;

    public static CalendarLine Line(string key) =>
        ByKey.GetValueOrDefault(key) ?? throw new KeyNotFoundException($"No calendar.table has the line \"{key}\".");

    /// <summary>The phase or gap in which this second lies.</summary>
    public static Period At(string key, long now) => Line(key).At(now);

    /// <summary>The running phase, or a refusal when nothing runs or another phase than the one named.</summary>
    public static Period Running(string key, long now, string? phase = null)
    {
        var line = Line(key);
        var period = line.At(now);
        Refusal.Unless(phase == null ? period.IsRunning : period == line.Of(period.Edition, phase), ErrorCode.NotRunning);
        return period;
    }

    /// <summary>The next time that the phase starts, or the next edition when none is named.</summary>
    public static Period Next(string key, long now, string? phase = null) => Line(key).Next(now, phase);

    /// <summary>The seconds until the next day begins.</summary>
    public static int UntilTomorrow(long now) => (int)(Day - now % Day);
}
