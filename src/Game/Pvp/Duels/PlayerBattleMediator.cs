namespace Game.Pvp.Duels;

[StartupMediator(149, ApplicationFacade.MODULE_PLAYER_BATTLE)]
public sealed class PlayerBattleMediator(PlayerBattleView view) : ModuleMediator(NAME, view)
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
        view.Lapsed += OnLapsed;
        view.RewardToggleSelected += page => Duels.RewardGetDuelList(page);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, ApplicationFacade.MODULE_PLAYER_BATTLE);
        Duels.ShowNewMark(Home is { duelNew: true });
    }

    public override void OnModuleReturned(string lastModuleName) => view.ReturnToCache();

    /// <summary>A duel may be fought, called off or taken by another before the player has decided.</summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Offer;

    /// <summary>The knights' page counts the day's challenges, the player's own shows their honour.</summary>
    protected override void LoadAgain()
    {
        if (view.ViewState == PlayerBattleViewState.Match)
            Duels.GetMatchInfo(getNoStartMatch: view.Tab == PlayerBattleToggleStatus.One);
        else if (view.ViewState == PlayerBattleViewState.KnightLevel)
            Duels.GetKnightInfo();
        else if (view.ViewState == PlayerBattleViewState.Challenge)
            GetMyMatch(view.Tab);
    }

    /// <summary>A match that begins only leaves the list, unless it was the last one there.</summary>
    private void OnLapsed()
    {
        if (view.ViewState != PlayerBattleViewState.Match || view.pages.Records.Count == 0)
            Miss(Change.Time);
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

    /// <summary>No party helps where the duel itself was refused.</summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void LeaveParty(BaseVO refused)
    {
        if (IsOpen && PlayerBattleProxy.IsDuelRefused(refused))
            ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_DECK_MANAGER);
    }

    /// <summary>Without its first list the hall has nothing to offer, as below the level at which it opens.</summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void LeaveEmptyHall(BaseVO refused)
    {
        if (view.ViewState == PlayerBattleViewState.None && refused.action == PlayerBattleProxy.MatchesAction)
            Pop();
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE)]
    private void Open()
    {
        Duels.GetMatchInfo(getNoStartMatch: true);
        view.Clear();
        Push();
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MATCH_INFO)]
    private void AskForMatches() => Duels.GetMatchInfo(getNoStartMatch: true);

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_GET_KNIGHT_LEVEL_INFO)]
    private void AskForKnights() => Duels.GetKnightInfo();

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MINE_INFO)]
    private void AskForMyDuels() => Duels.GetMyMatchServer();

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_MATCH_INFO)]
    private void ShowMatches(PlayerBattleMatchInfoVo matches, string? notStarted) => view.SetContent(matches, notStarted == bool.TrueString);

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_KNIGHT_LEVEL_INFO)]
    private void ShowKnights(PlayerBattlePlayerInfoVo knights) => view.SetContent(knights);

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_MINE_REPORT)]
    private void ShowMyDuels(PlayerBattleMineInfo mine, string? shownTab)
    {
        Home?.duelNew = false;
        Duels.ShowNewMark(false);
        view.SetContent(mine, Enum.TryParse(shownTab, out PlayerBattleToggleStatus tab) ? tab : PlayerBattleToggleStatus.One);
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE)]
    private void ShowChange(PlayerBattleRefreshVo change, string? changedPage)
    {
        if (!Enum.TryParse(changedPage, out PlayerBattleViewState page))
            return;
        view.CleanCache(resetCollect: false);
        view.SetSingleContent(change, page);
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_HISTORY)]
    private void ShowHistory(PlayerBattleMatchInfoVo history) => view.SetHistory(playerInfoCache, history);

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_USER_INFO)]
    private void ShowHonour(PlayerBattlePlayerInfoVo changed)
    {
        if (changed.userinfo is { } knight)
            view.RefreshUserInfo(knight);
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE)]
    private void CheckChallenge(int rival) => Duels.CheckChallengeLegal(PlayerInfoProxy.OwnUid, rival);

    /// <summary>Unless the rival has changed level meanwhile, the stake follows.</summary>
    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE)]
    private void GoOnWithChallenge(PlayerBattleChallengeCheck check)
    {
        if (!check.Predicate)
            view.CheckChallengeLegal();
        else if (check.userinfo is { } changed)
            view.RefreshUserInfo(changed);
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_MASK)]
    private void ShowMask(bool isShown) => view.ShowMask(isShown);

    [Hears(ApplicationFacade.MODULE_PLAYER_BATTLE_REWARD)]
    private void ShowRewards() => view.ShowRewardView();

    [Hears(ApplicationFacade.GAME_TICK)]
    private void CountDown()
    {
        if (view.Object.Active)
            view.OnGameTick();
    }
}
