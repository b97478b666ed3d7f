using LocalServer.Guild;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>When a guild fights on the battleground and how it has fared, under the guild's id.</summary>
public sealed class WarDiary
{
    /// <summary>The hour of the day in UTC; null until the guild chooses one.</summary>
    public int? ChosenHour { get; set; }

    /// <summary>When the guild chose it, in Unix seconds. An hour that was running then doesn't count.</summary>
    public long ChosenAt { get; set; }

    /// <summary>
    /// When the next battle begins, once that was set; 0 after a new choice. It stands, though the member whose hour it was may leave.
    /// </summary>
    public long SetFor { get; set; }

    public int Wins { get; set; }

    public int Losses { get; set; }

    /// <summary>Its running or last <see cref="Battleground"/>; 0 before the first.</summary>
    public int BattleId { get; set; }

    /// <summary>When that battle began and when it ends or ended, in Unix seconds.</summary>
    public long Start { get; set; }

    /// <inheritdoc cref="Start"/>
    public long End { get; set; }

    /// <summary>Without a choice it is the hour in which the first real member joined.</summary>
    public int HourOf(GuildRecord guild) =>
        ChosenHour ?? (int)((guild.Members.Find(member => Player.IsReal(member.Uid)) ?? guild.Members[0]).Joined % Calendar.Day / Calendar.Hour);

    /// <summary>
    /// The start of the next battle that hasn't begun. There is one a day. For half its hour it can still begin late, as for a guild that
    /// has just been founded; then this lies in the past.
    /// </summary>
    public long NextStart(GuildRecord guild, long now)
    {
        if (!IsSpent(SetFor, now))
            return SetFor;
        long start = now - now % Calendar.Day + HourOf(guild) * Calendar.Hour;
        return IsSpent(start, now) ? start + Calendar.Day : start;
    }

    private bool IsSpent(long start, long now) => start + Battleground.Seconds / 2 <= now || start < ChosenAt
        || (BattleId != 0 && Start / Calendar.Day == start / Calendar.Day);
}
