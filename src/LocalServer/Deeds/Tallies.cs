using System.Collections.Frozen;

namespace LocalServer.Deeds;

/// <summary>How often a player has done each deed, by "deed" and by "deed:subject".</summary>
public sealed class Tallies
{
    private static readonly FrozenSet<Deed> Peaks = Enum.GetValues<Deed>()
        .Where(deed => typeof(Deed).GetField(deed.ToString())!.IsDefined(typeof(PeakAttribute), inherit: false))
        .ToFrozenSet();

    public Dictionary<string, int> Ever { get; set; } = [];

    /// <summary>The day that <see cref="OfDay"/> belongs to.</summary>
    public long Day { get; set; }

    public Dictionary<string, int> OfDay { get; set; } = [];

    /// <summary>By the key of their lines.</summary>
    public Dictionary<string, Earned> Points { get; set; } = [];

    internal int PointsOf(Player player, string key)
    {
        long edition = PointLine.PeriodOf(key, player.Now).Edition;
        return Points.GetValueOrDefault(key) is { } earned && earned.Edition == edition ? earned.Points : 0;
    }

    internal void Add(Player player, PointLine line, Done done)
    {
        if (PointLine.PeriodOf(line.Key, player.Now) is not { IsRunning: true } period)
            return;
        int worth = (int)Math.Min((long)line.Worth * done.Count, int.MaxValue);
        Points[line.Key] = new Earned(period.Edition, Purse.Sum(PointsOf(player, line.Key), worth));
    }

    internal int Of(Player player, Deed deed, DeedSpan span, int subject) => span switch
    {
        DeedSpan.Ever => Ever.GetValueOrDefault(Key(deed, subject)),
        _ => Day == player.Today ? OfDay.GetValueOrDefault(Key(deed, subject)) : 0,
    };

    internal void Add(Player player, Done done)
    {
        if (Day != player.Today)
            (Day, OfDay) = (player.Today, []);

        Count(Key(done.Deed, subject: 0), done);
        if (done.Subject != 0)
            Count(Key(done.Deed, done.Subject), done);
    }

    private static string Key(Deed deed, int subject) => subject == 0 ? deed.ToString() : FormattableString.Invariant($"{deed}:{subject}");

    private void Count(string key, Done done)
    {
        foreach (var counts in (ReadOnlySpan<Dictionary<string, int>>)[Ever, OfDay])
        {
            int before = counts.GetValueOrDefault(key);
            counts[key] = Peaks.Contains(done.Deed) ? Math.Max(before, done.Count) : Purse.Sum(before, done.Count);
        }
    }

    public sealed record Earned(long Edition, int Points);
}
