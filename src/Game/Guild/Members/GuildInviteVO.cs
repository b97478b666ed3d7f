namespace Game.Guild.Members;

public sealed class GuildInviteVO : BaseVO
{
    /// <summary>0 when the inviting player is no longer in a guild.</summary>
    public int status = 1;
}
