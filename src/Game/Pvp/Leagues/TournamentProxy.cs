namespace Game.Pvp.Leagues;

/// <summary>The leagues. Every kind reaches the league screen through <see cref="EnterTournamentArenaCompleteHandler"/>.</summary>
[StartupModel(19)]
public partial class TournamentProxy() : BaseProxy(NAME)
{
    public const string NAME = "TournamentProxy";

    /// <summary>The league that the player has entered last.</summary>
    public string? lastArenaId;

    // The random and the graded arena set these, and get the league screen's refresh and enrolment until the list is back.
    public Action<bool>? RefreshEvent;
    public Action<string?>? EnrollPartyEvent;

    private List<TournamentLeagueItemVO>? curList;

    public static TournamentProxy? Instance => ProxyManager.GetProxy<TournamentProxy>();

    public void ReleaseEvent() => (RefreshEvent, EnrollPartyEvent) = (null, null);

    public void GetTournamentArena() => Post<TournamentLeagueListVO>(GenDic("ArenaService.getTournamentArena", "api/arena/gettournamentarena.php"), reply =>
    {
        ReleaseEvent();
        curList = reply.leagues;
        SendNotification(ApplicationFacade.GET_TOURNAMENT_LIST_REPLY, reply);
    });

    public void enterTournamentArena(string? id)
    {
        switch (id)
        {
            case TournamentType.RANDOM_ARENA:
                ProxyManager.GetProxy<RandomArenaProxy>()?.Enter();
                break;

            case TournamentType.Grade_ARENA:
                ProxyManager.GetProxy<GradeArenaProxy>()?.Enter();
                break;

            default:
                AskForArena("ArenaService.enterTournamentArena", "api/arena/entertournamentarena.php", id);
                break;
        }
    }

    /// <summary>In a league that the player is in already, this replaces the party by the current one.</summary>
    public void EnrollTournamentArena(string? id)
    {
        if (EnrollPartyEvent is { } enrol)
            enrol(id);
        else
            AskForArena("ArenaService.enrollParty", "api/arena/enrollparty.php", id);
    }

    public void RefreshTournament(bool getNewRivals)
    {
        if (RefreshEvent is { } refresh)
            refresh(getNewRivals);
        else if (getNewRivals)
            AskForArena("ArenaService.refreshGlobalArena", "api/arena/refreshglobalarena.php", lastArenaId);
        else
            enterTournamentArena(lastArenaId);
    }

    public void ResetTournamentBattleTimeCount(string? id) => Post<TournamentResetTimeCountVO>(
        LeagueForm("ArenaService.clearCountTime", "api/arena/clearcounttime.php", id),
        reply => SendNotification(ApplicationFacade.TOURNAMENT_RESET_BATTLE_REPLY, reply));

    public void getGlobalArenaRankList(string? id)
    {
        if (id == TournamentType.Grade_ARENA)
        {
            SendNotification(RankRewardMediator.SHOW_VIEW, RankRewardMediator.RandomArenaConfig());
            Post<Grade_RankRewardVo>(
                GenDic("GradeArenaService.getRankList", "api/gradearena/getranklist.php"), reply => SendNotification(RankRewardMediator.SET_CONTENT_GRADE, reply));
            return;
        }

        Post<ArenaRankingListVO>(LeagueForm("ArenaService.getGlobalArenaRankList", RequestConsts.Gateway, id), reply =>
        {
            reply.mergeSelfData();
            SendNotification(ApplicationFacade.TOURNAMENT_RANKING_LOADED, reply);
        });
    }

    public void GetTournamentHistory() => Post<TournamentHistoryVO>(
        GenDic("ArenaService.getAllGolbalArena", RequestConsts.Gateway), reply => SendNotification(ApplicationFacade.TOURNAMENT_HISTORY_LOADED, reply));

    public void GetGradeArenaParty() => Post<GradeArenaPartyVO>(
        GenDic("GradeArenaService.getParty", "api/gradearena/getparty.php"), reply => RunScreens.EditParty(DeckEditMode.GradeArena, reply.cards, reply.deck));

    public void EnterTournamentArenaCompleteHandler(TournamentArenaVO league)
    {
        lastArenaId = league.id;
        league.requires ??= curList?.FindLast(entry => entry.id == league.id)?.requires;
        SendNotification(ApplicationFacade.ENTER_TOURNAMENT, league);
    }

    private void AskForArena(string action, string path, string? id) => Post<TournamentArenaVO>(LeagueForm(action, path, id), EnterTournamentArenaCompleteHandler);

    private Dictionary<string, string?> LeagueForm(string action, string path, string? id)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        form["arenaId"] = id ?? "";
        return form;
    }
}
