namespace Game.GuildWar;

public class GuildWarSimpleInfoVO
{
}
