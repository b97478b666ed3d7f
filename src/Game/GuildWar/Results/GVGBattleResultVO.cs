namespace Game.GuildWar.Results;

public class GVGBattleResultVO : BaseVO
{
    public GVGBattleResultData? result;
}
