namespace Game.GuildWar.Donations;

public class GvGEnterBuildingUpgradeVO : BaseVO
{
    public List<GvGUpgradeItemInfo>? upgrades;
    public GvGBuildingDetail? buildInfo;
}
