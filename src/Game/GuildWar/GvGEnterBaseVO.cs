namespace Game.GuildWar;

public class GvGEnterBaseVO
{
}
