namespace Game.GuildWar;

public class GvGBuildingData
{
}
