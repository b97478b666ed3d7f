namespace Game.Pvp.Leagues;

/// <summary>The leagues. Every kind reaches the league screen through <see cref="EnterTournamentArenaCompleteHandler"/>.</summary>
[StartupModel(19)]
public sealed partial class TournamentProxy() : Proxy(NAME)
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

    public void GetTournamentArena() => Ask<TournamentLeagueListVO>("ArenaService.getTournamentArena", [], reply =>
    {
        ReleaseEvent();
        Take(reply);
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
                AskForArena("ArenaService.enterTournamentArena", id);
                break;
        }
    }

    /// <summary>In a league that the player is in already, this replaces the party with the current one.</summary>
    public void EnrollTournamentArena(string? id)
    {
        if (EnrollPartyEvent is { } enrol)
            enrol(id);
        else
            AskForArena("ArenaService.enrollParty", id);
    }

    public void RefreshTournament(bool getNewRivals)
    {
        if (RefreshEvent is { } refresh)
            refresh(getNewRivals);
        else if (getNewRivals)
            AskForArena("ArenaService.refreshGlobalArena", lastArenaId);
        else
            enterTournamentArena(lastArenaId);
    }

    public void ResetTournamentBattleTimeCount(string? id) => Ask<TournamentResetTimeCountVO>(
        "ArenaService.clearCountTime",
        InLeague(id),
        reply => SendNotification(ApplicationFacade.TOURNAMENT_RESET_BATTLE_REPLY, reply));

    public void getGlobalArenaRankList(string? id)
    {
        if (id == TournamentType.Grade_ARENA)
        {
            SendNotification(RankRewardMediator.SHOW_VIEW, RankRewardMediator.RandomArenaConfig());
            Ask<Grade_RankRewardVo>(
                "GradeArenaService.getRankList", [], reply => SendNotification(RankRewardMediator.SET_CONTENT_GRADE, reply));
            return;
        }

        Ask<ArenaRankingListVO>("ArenaService.getGlobalArenaRankList", InLeague(id), reply =>
        {
            reply.mergeSelfData();
            SendNotification(ApplicationFacade.TOURNAMENT_RANKING_LOADED, reply);
        });
    }

    public void GetTournamentHistory() => Ask<TournamentHistoryVO>(
        "ArenaService.getAllGolbalArena", [], reply => SendNotification(ApplicationFacade.TOURNAMENT_HISTORY_LOADED, reply));

    public void GetGradeArenaParty() => Ask<GradeArenaPartyVO>(
        "GradeArenaService.getParty", [], reply => RunScreens.EditParty(DeckEditMode.GradeArena, reply.cards, reply.deck));

    public void EnterTournamentArenaCompleteHandler(TournamentArenaVO league)
    {
        lastArenaId = league.id;
        league.requires ??= curList?.FindLast(entry => entry.id == league.id)?.requires;
        SendNotification(ApplicationFacade.ENTER_TOURNAMENT, league);
    }

    private void AskForArena(string action, string? id) => Ask<TournamentArenaVO>(action, InLeague(id), EnterTournamentArenaCompleteHandler);

    private static Dictionary<string, string?> InLeague(string? id) => new() { ["arenaId"] = id ?? "" };
}
