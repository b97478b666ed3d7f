namespace Game.GuildWar;

/// <summary>A battle time that a guild can enrol for.</summary>
public sealed class GVGEntryTime
{
    public int timeID;

    /// <summary>Weekday (0 is Sunday), hour and minute in UTC, joined by "_".</summary>
    public string? battleStartTime;

    /// <summary>The same for a second battle, empty when there is none.</summary>
    public string? secondStartTime;
}
