namespace LocalServer.GuildWar.Buildings;

/// <summary>The phases of the calendar's line, by the numbers that clients know them by.</summary>
public enum WarPhase
{
    None,
    Enrol,
    Match,
    Prepare,
    Muster,
    Battle,
    Count,
    Reward,
}
