namespace LocalServer.Guild.Raids;

/// <summary>A player gets shares from one guild's raids in a day, however often they change guilds. In others they fight as a guest.</summary>
public sealed class RaidDay : ExpiringSection
{
    /// <summary>0 before the day's first fight.</summary>
    public int GuildId { get; set; }
}
