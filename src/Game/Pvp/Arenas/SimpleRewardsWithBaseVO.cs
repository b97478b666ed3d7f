namespace Game.Pvp.Arenas;

/// <summary>What the player takes along on leaving an arena.</summary>
public sealed class SimpleRewardsWithBaseVO : BaseVO
{
    public List<RewardBaseVO>? rewards;
}
