namespace Game.Pvp.Duels;

[StartupMediator(149, ApplicationFacade.MODULE_PLAYER_BATTLE)]
public class PlayerBattleMediator(PlayerBattleView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "player_battle_mediator";

    /// <summary>The knight whose history was asked for last.</summary>
    private PlayerBattleSinglePlayerInfoVo? playerInfoCache;

    private static PlayerBattleProxy Duels => PlayerBattleProxy.Instance;

    private static LoadInfoVO? Home => ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnGetMatchAction += notStarted => Duels.GetMatchInfo(notStarted);
        view.GetMyMatchAction += GetMyMatch;
        view.OnBattleAction += rival => Duels.Fight(rival);
        view.OnChallengeAction += stake => Duels.Challenge(stake.batPlayerId, stake.batGemCount, stake.batGoldCount);
        view.OnBettingAction += bet => Duels.SendBettingInfo(bet);
        view.OnRecordBattleAction += match => Duels.ReplayBattle(match);
        view.OnHistoryAction += knight => Duels.GetHistoryServer(playerInfoCache = knight);
        view.RewardToggleSelected += page => Duels.RewardGetDuelList(page);
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_PLAYER_BATTLE, ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MATCH_INFO,
        ApplicationFacade.MODULE_PLAYER_BATTLE_GET_KNIGHT_LEVEL_INFO, ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MINE_INFO,
        ApplicationFacade.MODULE_PLAYER_BATTLE_MATCH_INFO, ApplicationFacade.MODULE_PLAYER_BATTLE_KNIGHT_LEVEL_INFO,
        ApplicationFacade.MODULE_PLAYER_BATTLE_MINE_REPORT, ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE,
        ApplicationFacade.MODULE_PLAYER_BATTLE_HISTORY, ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_USER_INFO,
        ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, ApplicationFacade.MODULE_PLAYER_BATTLE_MASK,
        ApplicationFacade.MODULE_PLAYER_BATTLE_REWARD, ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_TOP_STATUS, ApplicationFacade.GAME_TICK,
        ApplicationFacade.UPDATE_SEED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_PLAYER_BATTLE, _):
                Open();
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MATCH_INFO, _):
                Duels.GetMatchInfo(getNoStartMatch: true);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_GET_KNIGHT_LEVEL_INFO, _):
                Duels.GetKnightInfo();
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MINE_INFO, _):
                Duels.GetMyMatchServer();
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_MATCH_INFO, PlayerBattleMatchInfoVo matches):
                view.SetContent(matches, notStarted: notification.Type == bool.TrueString);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_KNIGHT_LEVEL_INFO, PlayerBattlePlayerInfoVo knights):
                view.SetContent(knights);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_MINE_REPORT, PlayerBattleMineInfo mine):
                Home?.duelNew = false;
                Duels.ShowNewMark(false);
                view.SetContent(mine, Enum.TryParse(notification.Type, out PlayerBattleToggleStatus tab) ? tab : PlayerBattleToggleStatus.One);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE, PlayerBattleRefreshVo change)
                when Enum.TryParse(notification.Type, out PlayerBattleViewState page):
                view.CleanCache(resetCollect: false);
                view.SetSingleContent(change, page);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_HISTORY, PlayerBattleMatchInfoVo history):
                view.SetHistory(playerInfoCache, history);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_USER_INFO, PlayerBattlePlayerInfoVo { userinfo: { } knight }):
                view.RefreshUserInfo(knight);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, int rival):
                Duels.CheckChallengeLegal(PlayerBattleUtil.OwnUid, rival);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, PlayerBattleChallengeCheck { Predicate: true, userinfo: { } changed }):
                view.RefreshUserInfo(changed);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, PlayerBattleChallengeCheck { Predicate: false }):
                view.CheckChallengeLegal();
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_MASK, bool isShown):
                view.ShowMask(isShown);
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_REWARD, _):
                view.ShowRewardView();
                break;
            case (ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_TOP_STATUS, _):
                view.UpdateTopStatus();
                break;
            case (ApplicationFacade.GAME_TICK, _) when view.Object.Active:
                view.OnGameTick();
                break;
            case (ApplicationFacade.UPDATE_SEED, _) when isPeek && view.AwaitsRival:
                Duels.GetMyMatchServer();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_pvp");
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, ApplicationFacade.MODULE_PLAYER_BATTLE);
        Duels.ShowNewMark(Home is { duelNew: true });
    }

    public override void OnModuleReturned(string lastModuleName) => view.ReturnToCache();

    // The knights' page counts the day's challenges.
    protected override void OnNewDay()
    {
        if (view.ViewState == PlayerBattleViewState.KnightLevel)
            Duels.GetKnightInfo();
    }

    private static void GetMyMatch(PlayerBattleToggleStatus tab)
    {
        switch (tab)
        {
            case PlayerBattleToggleStatus.One:
                Duels.GetMyMatchServer();
                break;
            case PlayerBattleToggleStatus.Two:
                Duels.GetMyBettingServer();
                break;
            case PlayerBattleToggleStatus.Three:
                Duels.GetMyReportServer();
                break;
        }
    }

    private void Open()
    {
        Duels.GetMatchInfo(getNoStartMatch: true, LeaveEmptyScreen);
        view.Clear();
        Push();
    }

    // A player whose level is too low would stand in an empty hall.
    private bool LeaveEmptyScreen(object refusal)
    {
        if (isPeek)
            Pop();
        return true;
    }
}
