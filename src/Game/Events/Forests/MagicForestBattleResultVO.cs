namespace Game.Events.Forests;

public sealed class MagicForestBattleResultVO : BaseRewardsVO
{
    public BattleInfoVO? battle;
    public ForestPredatorVO? forestBattle;
}
