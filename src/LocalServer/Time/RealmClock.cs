using LocalServer.Storage;

namespace LocalServer.Time;

/// <summary>
/// The realm's own time, which never runs back. It goes on evenly while the server runs. The machine's calendar may be wrong by seconds or by
/// years, so nothing else reads it; here it tells how long the server was off, and whether the even time is late.
/// </summary>
internal sealed class RealmClock
{
    /// <summary>
    /// The calendar must be ahead for this long before it is believed: the network may have put it right, or somebody has set a wrong date for
    /// a moment.
    /// </summary>
    public static readonly TimeSpan Doubt = TimeSpan.FromMinutes(5);

    /// <summary>
    /// A realm that is ahead believes no absence longer than this, and nothing in the game takes longer. So its lead shrinks, or another
    /// wrong date adds little to it.
    /// </summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromDays(30);

    /// <summary>
    /// A calendar outside of these is wrong: the program is younger, and clients count seconds in 32 bits, which end two years after the latter.
    /// </summary>
    private static readonly DateTimeOffset
        Earliest = new(2026, 8, 1, 0, 0, 0, TimeSpan.Zero),
        Latest = new(2036, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly Lock held = new();
    private readonly TimeProvider machine;
    private readonly int[] leads;
    private DateTimeOffset now;

    /// <summary>The machine's timestamp at that time.</summary>
    private long stamp;

    /// <summary>How far the realm is ahead of the calendar, by the last one that could be right.</summary>
    private TimeSpan lead;

    /// <summary>The timestamp since which the calendar has been ahead, and by how much at least.</summary>
    private (long Since, TimeSpan By)? late;

    /// <param name="machine">Its timestamps go on while it sleeps.</param>
    /// <param name="stored">Null for a new realm.</param>
    public RealmClock(TimeProvider machine, StoredClock? stored)
    {
        this.machine = machine;
        stamp = machine.GetTimestamp();
        var calendar = Calendar;
        if (stored == null)
        {
            (now, leads) = (calendar ?? Earliest, [0]);
            return;
        }

        lead = stored.Realm - stored.Calendar;
        leads = [.. stored.Leads.Append((int)Math.Round(Math.Max(0, lead.TotalDays))).Distinct().Order()];
        now = stored.Realm;
        if (calendar is not { } date)
            return;
        // The least lead with which time doesn't run back. Less than a day is no lead: the realm waits until the calendar has caught up.
        int place = Array.FindIndex(leads, days => date.AddDays(days) > stored.Realm.AddDays(-1));
        // Without any the calendar was put back, and nobody knows how long the server was off.
        if (place < 0)
            return;
        int days = Math.Min(leads[place], (int)Math.Max(0, Math.Ceiling((now + LongestWait - date).TotalDays)));
        if (date.AddDays(days) is var next && next > now)
            now = next;
        leads = [.. leads[..place], days];
    }

    public DateTimeOffset Now
    {
        get
        {
            lock (held)
                return GoOn();
        }
    }

    /// <summary>The machine's, unless it can't be right.</summary>
    private DateTimeOffset? Calendar => machine.GetUtcNow() is var date && date >= Earliest && date < Latest ? date : null;

    /// <summary>Lets this much time pass at once.</summary>
    public void Skip(TimeSpan time)
    {
        lock (held)
            now += time;
    }

    /// <summary>What the next start has to know. It is stored with whatever a turn has changed.</summary>
    public StoredClock Store()
    {
        lock (held)
            return new StoredClock(GoOn(), now - lead, leads);
    }

    private DateTimeOffset GoOn()
    {
        long present = machine.GetTimestamp();
        now += machine.GetElapsedTime(stamp, present);
        stamp = present;
        if (Calendar is not { } date)
            return now;

        var by = date - now;
        if (by <= TimeSpan.Zero)
        {
            late = null;
        }
        else if (late is not { } before)
        {
            late = (present, by);
        }
        else if (machine.GetElapsedTime(before.Since, present) < Doubt)
        {
            late = before with { By = by < before.By ? by : before.By };
        }
        else
        {
            // Only what it was ahead by all the time.
            now += by < before.By ? by : before.By;
            late = null;
        }

        lead = now - date;
        return now;
    }
}
