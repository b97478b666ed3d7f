namespace Game.GuildWar;

public class GvGUseHealthPackVO
{
}
