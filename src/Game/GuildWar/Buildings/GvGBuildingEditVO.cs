namespace Game.GuildWar.Buildings;

public class GvGBuildingEditVO : BaseVO
{
    public List<GvGBuildingDefenderVO>? defenders;
}
