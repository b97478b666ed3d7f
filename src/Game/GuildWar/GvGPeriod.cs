namespace Game.GuildWar;

public class GvGPeriod
{
}
