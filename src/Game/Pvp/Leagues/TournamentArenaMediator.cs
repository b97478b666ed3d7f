namespace Game.Pvp.Leagues;

[StartupMediator(112, ApplicationFacade.ENTER_TOURNAMENT)]
public sealed class TournamentArenaMediator : ModuleMediator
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
        view.RefreshDue += () => Reload.Begin(this, () => view.RefreshTournament(getNewRivals: true));
    }

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.ENTER_TOURNAMENT;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_pvp");
        UpdateSideBar();
    }

    public override void OnModuleReturned(string lastModuleName) => view.RefreshTournament(getNewRivals: false);

    /// <summary>A day has its own battles.</summary>
    protected override void LoadAgain() => view.RefreshTournament(getNewRivals: false);

    [Hears(ApplicationFacade.ENTER_TOURNAMENT)]
    private void Open(TournamentArenaVO league)
    {
        (data, canRefresh) = (league, true);
        if (!isActive)
        {
            view.CloseDialogs();
            if (isPeek)
                SendNotification(ApplicationFacade.MODULE_STACK_SHOW, GetModuleName());
            else
                Push();
        }

        view.SetContent(league);
        UpdateSideBar();
    }

    /// <summary>A run can be given up. In another league whoever takes part can change their rivals.</summary>
    private void UpdateSideBar()
    {
        bool isRun = Leagues.lastArenaId is TournamentType.RANDOM_ARENA or TournamentType.Grade_ARENA;
        bool takesPart = data is { isInLeague: true };
        ToolBarPanelHelper.ShowButton("refresh_rivals", !isRun && takesPart);
        ToolBarPanelHelper.ShowButton(ApplicationConstants.RANDOM_ARENA_CANCEL, isRun && takesPart);
    }

    [Hears(ApplicationFacade.TOURNAMENT_MENU_OPTION_REWARDS)]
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

    [Hears(ApplicationFacade.TOURNAMENT_MENU_OPTION_RANK)]
    private void AskForRanking()
    {
        if (data?.id != TournamentType.RANDOM_ARENA)
        {
            Leagues.getGlobalArenaRankList(data?.id);
            return;
        }

        SendNotification(RankRewardMediator.SHOW_VIEW, RankRewardMediator.RandomArenaConfig());
        ProxyManager.GetProxy<RandomArenaProxy>()?.ReqGetRank();
    }

    [Hears(ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH)]
    private void Refresh()
    {
        if (data is not { isInLeague: true } || !canRefresh)
            return;
        if (data is { Is3V3: true, refreshData: { } price })
            view.refreshPrompt.ShowDlg(price.SecondsLeft, price.refreshGems);
        else
            Leagues.RefreshTournament(getNewRivals: true);
    }

    [Hears(ApplicationFacade.TOURNAMENT_VS_PLAYER)]
    private void Challenge(ArenaRivalItemVO rival) =>
        ProxyManager.GetProxy<VersusProxy>()?.EnterTournamentVSPlayer(rival.uid, data?.id, 0, Utils.IntToString(rival.serverId), true);

    [Hears(ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW)]
    private void ShowTeamRewards(Tournament3v3RewardsVO rewards)
    {
        if (isActive)
            view.rewardDlg.ShowTournament3v3Rewards(rewards);
    }

    [Hears(ApplicationFacade.PVP_CLOSE_REWARD_DIALOG)]
    private void HideRewards() => view.rewardDlg.show(false);

    [Hears(ApplicationFacade.TOURNAMENT_RANKING_LOADED)]
    private void ShowRanking(ArenaRankingListVO ranking)
    {
        if (isPeek)
            view.rankingDlg.setList(ranking, PlayerRankingItem.Tournament);
    }

    [Hears(ApplicationFacade.TOURNAMENT_RESET_BATTLE_REPLY)]
    private void ShowAllowance(TournamentResetTimeCountVO allowance) => view.SetBattleTimeCount(allowance);

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.code is >= FirstRivalError and <= LastRivalError)
            SendNotification(ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH);
        else if (refused.action == "ArenaService.battleTournamentArena" && isPeek)
            SendNotification(ApplicationFacade.MODULE_STACK_SHOW, GetModuleName());
    }

    [Hears(ApplicationFacade.MODULE_NEW_DECK_MULTI_EDITOR)]
    private void EditGroups()
    {
        canRefresh = false;
        SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = DeckEditMode.WheelWar });
    }

    [Hears(ApplicationConstants.TOURNAMENT_ARENA_ENTER_ARENA)]
    private void Enter(object id) => Leagues.enterTournamentArena(id.ToString());
}
