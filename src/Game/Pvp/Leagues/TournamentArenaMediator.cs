namespace Game.Pvp.Leagues;

[StartupMediator(61, ApplicationFacade.ENTER_TOURNAMENT)]
public class TournamentArenaMediator : ModuleMediator
{
    // The refusals after which the rivals are out of date.
    private const int FirstRivalError = 10400, LastRivalError = 10404;

    private readonly TournamentArenaView view;
    private TournamentArenaVO? data;

    /// <summary>False while the wheel war's editor is open.</summary>
    private bool canRefresh;

    public TournamentArenaMediator(TournamentArenaView view)
        : base("TournamentArena", view)
    {
        this.view = view;
        view.OnRefreshEvent += _ => Leagues.RefreshTournament(getNewRivals: true);
    }

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.ENTER_TOURNAMENT;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.ENTER_TOURNAMENT, ApplicationFacade.TOURNAMENT_VS_PLAYER, ApplicationFacade.TOURNAMENT_MENU_OPTION_REWARDS,
        ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW, ApplicationFacade.TOURNAMENT_MENU_OPTION_RANK, ApplicationFacade.TOURNAMENT_RANKING_LOADED,
        ApplicationFacade.TOURNAMENT_RESET_BATTLE_REPLY, ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH, ApplicationFacade.RESULT_ERROR_POP_FINISHED,
        ApplicationFacade.MODULE_NEW_DECK_MULTI_EDITOR, ApplicationConstants.TOURNAMENT_ARENA_ENTER_ARENA, ApplicationFacade.PVP_CLOSE_REWARD_DIALOG,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.ENTER_TOURNAMENT, TournamentArenaVO league):
                Open(league);
                break;

            case (ApplicationFacade.TOURNAMENT_VS_PLAYER, ArenaRivalItemVO rival):
                ProxyManager.GetProxy<VersusProxy>()?.EnterTournamentVSPlayer(rival.uid, data?.id, 0, Utils.IntToString(rival.serverId), true);
                break;

            case (ApplicationFacade.TOURNAMENT_MENU_OPTION_REWARDS, _):
                ShowRewards();
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW, Tournament3v3RewardsVO rewards) when isActive:
                view.rewardDlg.ShowTournament3v3Rewards(rewards);
                break;

            case (ApplicationFacade.PVP_CLOSE_REWARD_DIALOG, _):
                view.rewardDlg.show(false);
                break;

            case (ApplicationFacade.TOURNAMENT_MENU_OPTION_RANK, _):
                ShowRanking();
                break;

            case (ApplicationFacade.TOURNAMENT_RANKING_LOADED, ArenaRankingListVO ranking) when isPeek:
                view.rankingDlg.setList(ranking, PlayerRankingItem.Tournament);
                break;

            case (ApplicationFacade.TOURNAMENT_RESET_BATTLE_REPLY, TournamentResetTimeCountVO allowance):
                view.SetBattleTimeCount(allowance);
                break;

            case (ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH, _):
                Refresh();
                break;

            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { code: >= FirstRivalError and <= LastRivalError }):
                SendNotification(ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH);
                break;

            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { action: "ArenaService.battleTournamentArena" }) when isPeek:
                SendNotification(ApplicationFacade.MODULE_STACK_SHOW, GetModuleName());
                break;

            case (ApplicationFacade.MODULE_NEW_DECK_MULTI_EDITOR, _):
                canRefresh = false;
                SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = DeckEditMode.WheelWar });
                break;

            case (ApplicationConstants.TOURNAMENT_ARENA_ENTER_ARENA, { } id):
                Leagues.enterTournamentArena(id.ToString());
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_pvp");
        UpdateSideBar();
    }

    public override void OnModuleReturned(string lastModuleName) => view.RefreshTournament(getNewRivals: false);

    protected override void OnNewDay() => view.RefreshTournament(getNewRivals: false);

    private void Open(TournamentArenaVO league)
    {
        (data, canRefresh) = (league, true);
        if (!isActive)
        {
            view.rankingDlg.SetActive(false);
            if (isPeek)
                SendNotification(ApplicationFacade.MODULE_STACK_SHOW, GetModuleName());
            else
                Push();
        }

        view.SetContent(league);
        UpdateSideBar();
    }

    /// <summary>A run can be given up, another league's rivals can be changed; before the enrolment there is neither.</summary>
    private void UpdateSideBar()
    {
        bool isEnrolled = data is { isInLeague: true };
        ToolBarPanelHelper.ShowButton("refresh_rivals", isEnrolled && data is not RunFieldVO);
        ToolBarPanelHelper.ShowButton(ApplicationConstants.RANDOM_ARENA_CANCEL, isEnrolled && data is RunFieldVO);
    }

    private void ShowRewards()
    {
        switch (data?.id)
        {
            case TournamentType.TEAMS:
                Leagues.Get3v3Reward();
                break;

            case TournamentType.RANDOM_ARENA:
                ProxyManager.GetProxy<RandomArenaProxy>()?.ReqGetRewards();
                break;

            case TournamentType.Grade_ARENA:
                ProxyManager.GetProxy<GradeArenaProxy>()?.ReqGetRewards();
                break;

            case not null when data.rewards is { } rewards:
                rewards.MarkOwnRanks();
                view.rewardDlg.ShowTournamentRewards(rewards);
                break;
        }
    }

    private void ShowRanking()
    {
        if (data?.id != TournamentType.RANDOM_ARENA)
        {
            Leagues.getGlobalArenaRankList(data?.id);
            return;
        }

        SendNotification(RankRewardMediator.SHOW_VIEW, RankRewardMediator.RandomArenaConfig());
        ProxyManager.GetProxy<RandomArenaProxy>()?.ReqGetRank();
    }

    private void Refresh()
    {
        if (data is not { isInLeague: true } || !canRefresh)
            return;
        if (data is { Is3V3: true, refreshData: { } price })
            view.refreshPrompt.ShowDlg(price.SecondsLeft, price.refreshGems);
        else
            Leagues.RefreshTournament(getNewRivals: true);
    }
}
