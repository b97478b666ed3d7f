namespace Game.Pvp.Leagues;

public sealed class TournamentHistoryVO : BaseVO
{
    public List<TArenaItem>? globalArena;

    public List<TArenaItem> GetArenaByType(int type) => globalArena?.FindAll(season => season.leagueType == type) ?? [];
}
