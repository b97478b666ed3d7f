namespace Game.Pvp.Leagues;

[StartupMediator(60, ApplicationFacade.GET_TOURNAMENT_LIST)]
public class TournamentSelectionMediator(TournamentSelectionView view) : GameModuleMediator("TournamentSelectionView", view)
{
    private const int SeasonOver = 10405;

    /// <summary>Kept to open the history again after one of its rankings.</summary>
    private TournamentHistoryVO? tvo;

    public override string GetModuleName() => ApplicationFacade.GET_TOURNAMENT_LIST;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_TOURNAMENT_LIST, ApplicationFacade.GET_TOURNAMENT_LIST_REPLY, ApplicationFacade.TOURNAMENT_MENU_OPTION_HISTORY,
        ApplicationFacade.TOURNAMENT_HISTORY_LOADED, ApplicationFacade.TOURNAMENT_RANKING_LOADED, ApplicationFacade.NOTIFICATION_EXIT_PVP_RANKING,
        ApplicationFacade.RESULT_ERROR_POP_FINISHED, ApplicationFacade.TOURNAMENT_RULES,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_TOURNAMENT_LIST, _):
                TournamentProxy.Instance?.GetTournamentArena();
                break;

            case (ApplicationFacade.GET_TOURNAMENT_LIST_REPLY, TournamentLeagueListVO list):
                Open(list);
                break;

            case (ApplicationFacade.TOURNAMENT_MENU_OPTION_HISTORY, _):
                TournamentProxy.Instance?.GetTournamentHistory();
                break;

            case (ApplicationFacade.TOURNAMENT_HISTORY_LOADED, TournamentHistoryVO history):
                view.ShowHistoryDlg(tvo = history);
                break;

            case (ApplicationFacade.TOURNAMENT_RANKING_LOADED, ArenaRankingListVO ranking) when isPeek:
                view.ShowRanking(ranking);
                break;

            case (ApplicationFacade.NOTIFICATION_EXIT_PVP_RANKING, _) when isPeek:
                view.ShowHistoryDlg(tvo);
                break;

            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { code: SeasonOver }) when !isActive:
                SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
                break;

            case (ApplicationFacade.TOURNAMENT_RULES, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.TOURNAMENT);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("bg/bg_ota");
        MainContainer.SetOTABackground("bg_pvp");
        TournamentProxy.Instance?.ReleaseEvent();
    }

    private void Open(TournamentLeagueListVO list)
    {
        if (!isActive)
        {
            Push();
            view.rankingDlg.SetActive(false);
        }

        view.SetContent(list);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_ga_rules");
    }
}
