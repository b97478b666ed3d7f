namespace Game.Guild.Options;

public class GuildLeaveVO : BaseVO
{
    public int status = 1;
}
