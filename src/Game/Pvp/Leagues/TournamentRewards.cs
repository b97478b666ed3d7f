namespace Game.Pvp.Leagues;

/// <summary>What the ranks of a league get each day and at the end of its season.</summary>
public class TournamentRewards
{
    public List<ArenaRewardVO>? daily;
    public List<ArenaRewardVO>? season;
    public int dailyRank;
    public int seasonRank;

    public void MarkOwnRanks()
    {
        Mark(daily, dailyRank);
        Mark(season, seasonRank);

        static void Mark(List<ArenaRewardVO>? tiers, int rank) => tiers?.ForEach(tier => tier.bRankHere = tier.lowRank <= rank && rank <= tier.highRank);
    }
}
