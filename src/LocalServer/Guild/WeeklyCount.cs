using System.Text.Json.Serialization;

namespace LocalServer.Guild;

/// <summary>A number that grows, of all time and of the present week.</summary>
public sealed class WeeklyCount
{
    /// <summary>The calendar's line of the guilds' weeks.</summary>
    public const string Line = "guild.week";

    public int Total { get; set; }

    [JsonInclude]
    private long Week { get; set; }

    [JsonInclude]
    private int OfWeek { get; set; }

    [JsonInclude]
    private int OfWeekBefore { get; set; }

    public int ThisWeek(Turn turn) => Week == WeekOf(turn) ? OfWeek : 0;

    public int LastWeek(Turn turn) => Week == WeekOf(turn) ? OfWeekBefore : Week == WeekOf(turn) - 1 ? OfWeek : 0;

    public void Add(Turn turn, int count) => (Total, OfWeekBefore, OfWeek, Week) =
        (Purse.Sum(Total, count), LastWeek(turn), Purse.Sum(ThisWeek(turn), count), WeekOf(turn));

    private static long WeekOf(Turn turn) => Calendar.At(Line, turn.Now).Edition;
}
