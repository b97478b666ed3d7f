namespace Game.Guild;

/// <summary>Base of the replies that carry the player's guild. Any of the war's records may be missing.</summary>
public class GuildInfoVO : BaseVO
{
    public GuildInfo? guildInfo;
    public GuildWarInfo? warInfo;
    public GvGGetTimeVO? timeInfo;
    public GuildWarResultVO? warResult;
    public GvGInfo? gvgInfo;
}
