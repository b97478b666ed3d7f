namespace Game.GuildWar.Bases;

public sealed class GvGBuildingDetailVO : BaseVO
{
    public GvGBuildingDetail? buildInfo;
}
