namespace Game.GuildWar.Battlegrounds;

public class GvGUseHealthPackVO : BaseVO
{
    public GvGHealthPack? healthPack;
}
