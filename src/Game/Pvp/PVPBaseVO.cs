using System.Globalization;

namespace Game.Pvp;

/// <summary>The base of records with dates.</summary>
public class PVPBaseVO
{
    /// <summary>The months by number.</summary>
    public static readonly string[] M_KEY =
        ["0", "Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    /// <summary>Reads a date such as "2019-03-07 10:00:00".</summary>
    public static DateTime str2DataTime(string s) =>
        DateTime.ParseExact(s, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Turns the same form into "Mar 7".</summary>
    public static string strMonthDate(string s)
    {
        DateTime date = str2DataTime(s);
        return $"{M_KEY[date.Month]} {date.Day}";
    }

    /// <summary>Hours, minutes and seconds; whole days are left out.</summary>
    public static string ts2HMS(long seconds) => Utils.ts2HMS(seconds);
}
