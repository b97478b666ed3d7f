namespace Game.GuildWar.Buildings;

public class GvGBuildingRemoveDefenderVO : BaseVO
{
    public string? memUid;
}
