namespace Game.Guild.Members;

public class GuildInviteVO : BaseVO
{
    /// <summary>0 when the inviting player is no longer in a guild.</summary>
    public int status = 1;
}
