namespace Game.GuildWar;

public class GuildWarEntrancePageVO : BaseVO
{
}
