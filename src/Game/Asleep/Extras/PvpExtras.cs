using System.Globalization;

namespace Game.Asleep.Extras;

/// <summary>What the classes of Pvp could do besides.</summary>
public static class PvpExtras
{
    /// <summary>The months by number.</summary>
    private static readonly string[] M_KEY =
        ["0", "Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    extension(PVPBaseVO)
    {
        /// <summary>Reads a date such as "2019-03-07 10:00:00".</summary>
        public static DateTime str2DataTime(string s) => DateTime.ParseExact(s, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

        /// <summary>Turns the same form into "Mar 7".</summary>
        public static string strMonthDate(string s)
        {
            var date = PVPBaseVO.str2DataTime(s);
            return $"{M_KEY[date.Month]} {date.Day}";
        }
    }

    extension(ArenaDetail)
    {
        public static bool checkMeetsRequirement(SmallArenaVO arena) => !arena.isForbidden;
    }
}
