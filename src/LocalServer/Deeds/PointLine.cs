using LocalServer.World;

namespace LocalServer.Deeds;

/// <summary>What a deed is worth to an event, or to whatever else collects points: a line of a "points.table".</summary>
/// <param name="Key">Lines of one key add up.</param>
/// <param name="Subject">0 for any.</param>
/// <param name="CalendarKey">Points come while this line of the calendar runs, and begin anew with each edition; "-" for ever.</param>
internal sealed record PointLine(string Key, Deed Deed, int Subject, int Worth, string CalendarKey)
{
    private static readonly Period Always = new(Edition: 0, Phase: "open", Start: 0, End: long.MaxValue);

    private static readonly PointLine[] All = [.. DataFiles.All("*points.table").SelectMany(DataRow.Read).Select(row =>
        new PointLine(row["key"], row.Choice<Deed>("deed"), row.Number("subject"), row.Number("worth"), row["calendar"]))];

    public static IEnumerable<PointLine> For(Done done) =>
        All.Where(line => line.Deed == done.Deed && (line.Subject == 0 || line.Subject == done.Subject));

    public static Period PeriodOf(string key, long now)
    {
        var line = Array.Find(All, line => line.Key == key) ?? throw new KeyNotFoundException($"No points.table has the key \"{key}\".");
        return line.CalendarKey == "-" ? Always : Calendar.At(line.CalendarKey, now);
    }
}
