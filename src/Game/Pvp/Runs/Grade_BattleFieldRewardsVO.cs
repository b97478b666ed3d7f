namespace Game.Pvp.Runs;

public sealed class Grade_BattleFieldRewardsVO : RA_RewardsVO
{
    /// <summary>Stands in for missing rewards in the preview.</summary>
    public List<RewardBaseVO>? extra;
}
