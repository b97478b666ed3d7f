namespace Game.Pvp.Leagues;

[StartupMediator(111, ApplicationFacade.GET_TOURNAMENT_LIST)]
public sealed class TournamentSelectionMediator(TournamentSelectionView view) : GameModuleMediator("TournamentSelectionView", view)
{
    private const int SeasonOver = 10405;

    /// <summary>Kept to open the history again after one of its rankings.</summary>
    private TournamentHistoryVO? tvo;

    public override string GetModuleName() => ApplicationFacade.GET_TOURNAMENT_LIST;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("bg/bg_ota");
        MainContainer.SetOTABackground("bg_pvp");
        TournamentProxy.Instance?.ReleaseEvent();
    }

    /// <summary>Seasons end at midnight.</summary>
    protected override void LoadAgain() => TournamentProxy.Instance?.GetTournamentArena();

    [Hears(ApplicationFacade.GET_TOURNAMENT_LIST_REPLY)]
    private void Open(TournamentLeagueListVO list)
    {
        if (!isActive)
            Push();

        view.SetContent(list);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_ga_rules");
    }

    [Hears(ApplicationFacade.GET_TOURNAMENT_LIST)]
    private void AskForLeagues()
    {
        if (isPeek && isActive)
            Miss(Change.Time);
        else
            LoadAgain();
    }

    [Hears(ApplicationFacade.TOURNAMENT_MENU_OPTION_HISTORY)]
    private void AskForHistory() => TournamentProxy.Instance?.GetTournamentHistory();

    [Hears(ApplicationFacade.TOURNAMENT_HISTORY_LOADED)]
    private void ShowHistory(TournamentHistoryVO history) => view.ShowHistoryDlg(tvo = history);

    [Hears(ApplicationFacade.TOURNAMENT_RANKING_LOADED)]
    private void ShowRanking(ArenaRankingListVO ranking)
    {
        if (isPeek)
            view.ShowRanking(ranking);
    }

    [Hears(ApplicationFacade.NOTIFICATION_EXIT_PVP_RANKING)]
    private void ReturnToHistory()
    {
        if (isPeek)
            view.ShowHistoryDlg(tvo);
    }

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void LeaveEndedSeason(BaseVO refused)
    {
        if (refused.code == SeasonOver && !isActive)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
    }

    [Hears(ApplicationFacade.TOURNAMENT_RULES)]
    private void ShowRules() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.TOURNAMENT);
}
