namespace Game.GuildWar;

public class GuildWarResultVO
{
}
