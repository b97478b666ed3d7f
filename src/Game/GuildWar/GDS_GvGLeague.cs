namespace Game.GuildWar;

public class GDS_GvGLeague
{
}
