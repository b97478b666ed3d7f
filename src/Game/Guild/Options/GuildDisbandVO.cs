namespace Game.Guild.Options;

/// <summary>The guild with the time that it has left.</summary>
public sealed class GuildDisbandVO : GuildInfoVO
{
    public int status = 1;
}
