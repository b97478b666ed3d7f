namespace Game.Pvp.Leagues;

/// <summary>What the ranks of a league get each day and at the end of its season.</summary>
public sealed class TournamentRewards
{
    public List<ArenaRewardVO>? daily;
    public List<ArenaRewardVO>? season;
    public int dailyRank;
    public int seasonRank;

    public void MarkOwnRanks()
    {
        daily?.ForEach(tier => tier.MarkRank(dailyRank));
        season?.ForEach(tier => tier.MarkRank(seasonRank));
    }
}
