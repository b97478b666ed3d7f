namespace Game.GuildWar;

public class GvGUseHealthPackVO : BaseVO
{
    public GvGHealthPack? healthPack;
}
