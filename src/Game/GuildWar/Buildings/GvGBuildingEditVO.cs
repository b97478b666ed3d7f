namespace Game.GuildWar.Buildings;

public sealed class GvGBuildingEditVO : BaseVO
{
    public List<GvGBuildingDefenderVO>? defenders;
}
