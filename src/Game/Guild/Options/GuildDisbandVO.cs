namespace Game.Guild.Options;

/// <summary>The guild with the time that it has left.</summary>
public class GuildDisbandVO : GuildInfoVO
{
    public int status = 1;
}
