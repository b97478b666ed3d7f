namespace Game.GuildWar.Bases;

public class GvGBuildingDetailVO : BaseVO
{
    public GvGBuildingDetail? buildInfo;
}
