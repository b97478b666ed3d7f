namespace Game.Guild.Options;

/// <summary>The guild after its leader has called the disbanding off.</summary>
public sealed class GuildUndisbandVO : GuildInfoVO
{
    public int status = 1;
}
