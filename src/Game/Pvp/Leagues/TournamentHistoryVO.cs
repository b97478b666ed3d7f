namespace Game.Pvp.Leagues;

public class TournamentHistoryVO : BaseVO
{
    public List<TArenaItem>? globalArena;

    public List<TArenaItem> GetArenaByType(int type) => globalArena?.FindAll(season => season.leagueType == type) ?? [];
}
