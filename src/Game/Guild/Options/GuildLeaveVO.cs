namespace Game.Guild.Options;

public sealed class GuildLeaveVO : BaseVO
{
    public int status = 1;
}
