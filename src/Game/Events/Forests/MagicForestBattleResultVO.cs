namespace Game.Events.Forests;

public class MagicForestBattleResultVO : BaseRewardsVO
{
    public BattleInfoVO? battle;
    public ForestPredatorVO? forestBattle;
}
