namespace Game.Pvp.Runs;

public sealed class RA_TournamentRewardsVO : BaseVO
{
    public RA_RewardsVO[]? rewards;
}
