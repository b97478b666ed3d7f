namespace Game.GuildWar;

public class GvGPlayerInfoVO
{
}
