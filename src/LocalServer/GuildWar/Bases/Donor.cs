namespace LocalServer.GuildWar.Bases;

/// <summary>The gold that a player has given to guild buildings today, in whichever guild.</summary>
public sealed class Donor : ExpiringSection
{
    public int Gold { get; set; }
}
