namespace Game.GuildWar.Buildings;

public sealed class GvGBuildingRemoveDefenderVO : BaseVO
{
    public string? memUid;
}
