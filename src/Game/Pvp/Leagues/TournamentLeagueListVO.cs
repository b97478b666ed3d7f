namespace Game.Pvp.Leagues;

public sealed class TournamentLeagueListVO : BaseVO
{
    public List<TournamentLeagueItemVO>? leagues;
}
