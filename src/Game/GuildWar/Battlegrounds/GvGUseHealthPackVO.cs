namespace Game.GuildWar.Battlegrounds;

public sealed class GvGUseHealthPackVO : BaseVO
{
    public GvGHealthPack? healthPack;
}
