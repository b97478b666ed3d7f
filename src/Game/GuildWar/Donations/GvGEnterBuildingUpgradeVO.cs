namespace Game.GuildWar.Donations;

public sealed class GvGEnterBuildingUpgradeVO : BaseVO
{
    public List<GvGUpgradeItemInfo>? upgrades;
    public GvGBuildingDetail? buildInfo;
}
