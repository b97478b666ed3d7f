namespace Game.GuildWar;

public class GvGStatus
{
}
