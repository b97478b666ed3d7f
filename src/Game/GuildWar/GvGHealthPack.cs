namespace Game.GuildWar;

public class GvGHealthPack
{
}
