namespace Game.Pvp.Runs;

/// <summary>What a run pays for a number of victories.</summary>
public class RA_RewardsVO
{
    public int win;
    public int level;
    public List<RewardBaseVO>? rewards;
    public List<RewardCardVO>? card;
}
