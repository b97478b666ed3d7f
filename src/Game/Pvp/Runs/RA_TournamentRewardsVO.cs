namespace Game.Pvp.Runs;

public class RA_TournamentRewardsVO : BaseVO
{
    public RA_RewardsVO[]? rewards;
}
