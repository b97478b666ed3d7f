namespace Game.GuildWar;

public class GvGGetTimeVO
{
}
