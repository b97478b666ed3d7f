namespace LocalServer.Guild;

/// <summary>The guild that a player belongs to. Only <see cref="Guilds"/> changes it.</summary>
public sealed class Membership
{
    /// <summary>0 without one.</summary>
    public int GuildId { get; set; }
}
