namespace Game.Pvp.Teams;

public sealed class Tournament3v3RewardsVO : BaseVO
{
    /// <summary>The tiers by battles fought.</summary>
    public List<ArenaRewardVO>? battle;

    /// <summary>The tiers by the team's rank at the end.</summary>
    public List<ArenaRewardVO>? victory;

    public int battleCount;
    public int victoryRank;

    public int collectedNum => battle?.Count(tier => tier.bCollected) ?? 0;

    /// <summary>Marks the tiers that the team has reached.</summary>
    public void FixData()
    {
        battle?.ForEach(tier => (tier.bCollected, tier.keyMoreTip) = (battleCount >= tier.points, null));
        victory?.ForEach(tier => tier.MarkRank(victoryRank));
    }
}
