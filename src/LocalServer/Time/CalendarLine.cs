using System.Globalization;
using LocalServer.World;

namespace LocalServer.Time;

/// <summary>Something that comes again and again. All lengths are seconds.</summary>
/// <param name="Shift">When edition 0 began, counted from 1970.</param>
/// <param name="Phases">They follow each other from the cycle's start; what they leave of it is a gap.</param>
/// <param name="Slot">The place on the home screen in which it takes turns with others; empty when it needs none.</param>
public sealed record CalendarLine(string Key, long Cycle, long Shift, IReadOnlyList<(string Name, long Lasts)> Phases, string Slot)
{
    public Period At(long now)
    {
        long edition = (long)Math.Floor((double)(now - Shift) / Cycle);
        return Periods(edition).First(period => now < period.End);
    }

    /// <summary>A phase of an edition; its first when none is named.</summary>
    public Period Of(long edition, string? phase = null)
    {
        var period = Periods(edition).FirstOrDefault(p => phase == null || p.Phase == phase);
        return period.Phase != null ? period : throw new KeyNotFoundException($"\"{Key}\" has no phase \"{phase}\".");
    }

    /// <summary>The end of an edition's last phase.</summary>
    public long EndOf(long edition) => Of(edition).Start + Phases.Sum(phase => phase.Lasts);

    /// <summary>The next time that the phase starts, after now.</summary>
    public Period Next(long now, string? phase = null)
    {
        long edition = At(now).Edition;
        return Of(edition, phase) is var period && period.Start > now ? period : Of(edition + 1, phase);
    }

    internal static CalendarLine Read(DataRow row)
    {
        var phases = row["phases"].Split(',', StringSplitOptions.TrimEntries)
            .Select(phase => phase.Split(' ', 2))
            .Select(words => (Name: words[0], Lasts: Seconds(words[^1])))
            .ToList();
        var line = new CalendarLine(row["key"], Seconds(row["cycle"]), Seconds(row["shift"]), phases, row["slot"] == "-" ? "" : row["slot"]);
        if (phases.Exists(phase => phase.Lasts <= 0) || phases.Sum(phase => phase.Lasts) > line.Cycle)
            throw new InvalidDataException($"The phases of \"{line.Key}\" don't fit into its cycle.");
        return line;
    }

    /// <summary>"0", "45s", "30m", "2d 12h".</summary>
    private static long Seconds(string text) => text == "0" ? 0 : text.Split(' ').Sum(part => part[^1] switch
    {
        's' => 1,
        'm' => Calendar.Minute,
        'h' => Calendar.Hour,
        'd' => Calendar.Day,
        _ => throw new InvalidDataException($"\"{text}\" is no length of time."),
    } * long.Parse(part[..^1], CultureInfo.InvariantCulture));

    private IEnumerable<Period> Periods(long edition)
    {
        long start = Shift + edition * Cycle, end = start + Cycle;
        foreach (var (name, lasts) in Phases)
        {
            yield return new Period(edition, name, start, start + lasts);
            start += lasts;
        }

        if (start < end)
            yield return new Period(edition, "", start, end);
    }
}
