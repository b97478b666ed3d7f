namespace Game.Pvp.Arenas;

/// <summary>What the player takes along on leaving an arena.</summary>
public class SimpleRewardsWithBaseVO : BaseVO
{
    public List<RewardBaseVO>? rewards;
}
