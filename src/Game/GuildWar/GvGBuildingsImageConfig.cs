namespace Game.GuildWar;

public class GvGBuildingsImageConfig
{
}
