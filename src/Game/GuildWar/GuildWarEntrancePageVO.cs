namespace Game.GuildWar;

public class GuildWarEntrancePageVO
{
}
