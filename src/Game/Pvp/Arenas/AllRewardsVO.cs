namespace Game.Pvp.Arenas;

public sealed class AllRewardsVO
{
    /// <summary>The tiers by points reached.</summary>
    public List<ArenaRewardVO>? might;

    /// <summary>The tiers by the rank at the end.</summary>
    public List<ArenaRewardVO>? rank;
}
