using System.Globalization;

namespace Game.Base;

/// <summary>The game's toolbox: texts of times, small text functions, setters of widgets, data and files.</summary>
public static partial class Utils
{
    public const int secondsPerHour = 3600;
    public const int secondsPerDay = 86400;

    /// <summary>Whole hours of a span in seconds, even above 24.</summary>
    public static int getH(long ts) => (int)(ts / secondsPerHour);

    public static int getM(long ts) => (int)(ts / 60 % 60);

    /// <summary>The time of day in a time zone, "08:00".</summary>
    public static string ts2HMTime(long ts, int timezone = 0)
    {
        // A day more, so that early times don't turn negative in zones west of UTC.
        long local = ts + timezone * secondsPerHour + secondsPerDay;
        return FormattableString.Invariant($"{local / secondsPerHour % 24:00}:{local / 60 % 60:00}");
    }

    /// <summary>"1:01:01" without the days.</summary>
    public static string ts2HMS(long ts) => FormattableString.Invariant($"{ts / secondsPerHour % 24}:{getM(ts):00}:{ts % 60:00}");

    /// <summary>"25H00M00S", with something between the parts if wanted.</summary>
    public static string ts2HSMWithUnit(long ts, string sp = "", bool fixzero = true) => fixzero
        ? FormattableString.Invariant($"{getH(ts)}H{sp}{getM(ts):00}M{sp}{ts % 60:00}S")
        : FormattableString.Invariant($"{getH(ts)}H{sp}{getM(ts)}M{sp}{ts % 60}S");

    /// <summary>"1h 02m"; less than a minute still reads as one.</summary>
    public static string ts2HM(long ts)
    {
        long rest = ts % secondsPerHour;
        return FormattableString.Invariant($"{getH(ts)}h {(rest <= 59 ? 1 : rest / 60):00}m");
    }

    public static string ts2DHM(long ts) => FormattableString.Invariant($"{ts / secondsPerDay}d {ts / secondsPerHour % 24}h {getM(ts)}m");

    public static string ts2SeperateDHM(long ts, out int d, out int h, out int m)
    {
        d = (int)(ts / secondsPerDay);
        h = (int)(ts / secondsPerHour % 24);
        m = Math.Max(0, getM(ts));
        return FormattableString.Invariant($"{d}d {h}h {m}m");
    }

    /// <summary>"1 day 01:01" in the player's language, with the seconds if wanted.</summary>
    public static string FormatDowncount(long dc, bool withSeconds = false)
    {
        string time = IntToString(dc / secondsPerDay) + DataStr.getString("arena.listitem.downcount.day") + " "
            + _getFormatTimeString(dc / secondsPerHour % 24) + ":" + _getFormatTimeString(getM(dc));
        return withSeconds ? time + ":" + _getFormatTimeString(dc % 60) : time;
    }

    /// <summary>"25:01:01".</summary>
    public static string FormatDowncountByHour(long dc) =>
        $"{_getFormatTimeString(getH(dc))}:{_getFormatTimeString(getM(dc))}:{_getFormatTimeString(dc % 60)}";

    /// <summary>Whole days, "&lt;1" for a part of one.</summary>
    public static string GetDays(long dc) => dc is >= 1 and < secondsPerDay ? "<1" : IntToString(dc / secondsPerDay);

    /// <summary>Seconds since 1970, for count-downs: they go on evenly when the machine's clock is put right.</summary>
    public static long getUnixTime_UTC_NOW() => (long)Clock.EvenTime;

    public static DateTime FromUnixTime(long unixTime) => DateTime.UnixEpoch.AddSeconds(unixTime);

    /// <summary>Writes a UTC time in the player's zone; a text that isn't a time is taken as now.</summary>
    public static string UTCTimeToLocalTime(string? utcTime, string informat = "d", string outformat = "d")
    {
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        // Without a year it would be taken for one of the machine's present year, which may have no 29th of February.
        (string? text, string form) = informat.Contains("MM", StringComparison.Ordinal) && !informat.Contains('y')
            ? ($"{Clock.UtcNow.Year} {utcTime}", "yyyy " + informat)
            : (utcTime, informat);
        if (DateTimeOffset.TryParseExact(text, form, CultureInfo.InvariantCulture, utc, out var time))
            return ToLocal(time).ToString(outformat, CultureInfo.CurrentCulture);
        Log.Error($"Time format exception!{utcTime}");
        return Clock.Now.ToString(outformat, CultureInfo.CurrentCulture);
    }

    /// <summary>Date and time as the player's country writes them.</summary>
    public static string UnixTimeToString(long seconds) =>
        ToLocal(DateTimeOffset.FromUnixTimeSeconds(seconds)).DateTime.ToString("G", CultureInfo.CurrentCulture);

    /// <summary>When something happened: the time of day, or the whole days since.</summary>
    public static string TimeOrDaysAgo(long seconds)
    {
        var then = DateTimeOffset.FromUnixTimeSeconds(seconds);
        int days = (Clock.UtcNow - then).Days;
        return days >= 1 ? DataStr.getString("guild.members.lastLogin_ago", days) : ToLocal(then).ToString("t", CultureInfo.CurrentCulture);
    }

    private static DateTimeOffset ToLocal(DateTimeOffset time) => TimeZoneInfo.ConvertTime(time, Clock.Source.Zone);

    private static string _getFormatTimeString(long t) => t <= 9 ? FormattableString.Invariant($"0{t}") : IntToString(t);
}
