namespace Game.GuildWar.Results;

public sealed class GVGBattleResultVO : BaseVO
{
    public GVGBattleResultData? result;
}
