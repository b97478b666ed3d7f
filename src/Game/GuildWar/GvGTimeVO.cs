namespace Game.GuildWar;

public class GvGTimeVO
{
}
