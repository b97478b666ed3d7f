namespace Game.GuildWar;

public class SimpleClassVO
{
}
