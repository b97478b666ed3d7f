namespace Game.Pvp.Leagues;

public class TournamentLeagueListVO : BaseVO
{
    public List<TournamentLeagueItemVO>? leagues;
}
