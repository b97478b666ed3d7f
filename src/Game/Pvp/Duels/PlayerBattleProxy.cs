namespace Game.Pvp.Duels;

/// <summary>The requests of the duels. Each reply goes out as a notification whose type tells which list it is.</summary>
[StartupModel(63)]
public class PlayerBattleProxy() : BaseProxy(NAME)
{
    public const string NAME = "PlayerBattleProxy";

    private const string MatchesPath = "api/duel/notstartgame.php";
    private const string HonorPath = "api/duel/getuserhonor.php";
    private const int DeckSlots = 12;

    // Of the duel whose party is being chosen.
    private int mRivalId;
    private int mBetGems;
    private int mBetGold;

    public PlayerBattleSinglePlayerInfoVo? myInfoVo { get; private set; }

    public static PlayerBattleProxy Instance => ProxyManager.GetProxy<PlayerBattleProxy>()!;

    /// <summary>Marks the duels' button in the side bar as new, or takes the mark away.</summary>
    public void ShowNewMark(bool isNew) => SendNotification(
        ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(ApplicationFacade.MODULE_PLAYER_BATTLE, isNew ? NumberTip.New : 0));

    public void CheckPlayerBattleDuel() =>
        Post<PlayerBattleToolBarStatus>(GenDic("DuelService.getUserNew", MatchesPath), reply => ShowNewMark(reply.duelNew));

    public void GetKnightInfo() => Post<PlayerBattlePlayerInfoVo>(GenDic("DuelService.duelList", "api/duel/duellist.php"), reply =>
    {
        myInfoVo = reply.userinfo;
        SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_KNIGHT_LEVEL_INFO, reply);
    });

    public void GetMatchInfo(bool getNoStartMatch) => Post<PlayerBattleMatchInfoVo>(
        GenDic(getNoStartMatch ? "DuelService.notStartGame" : "DuelService.completeGame", MatchesPath),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_MATCH_INFO, reply, getNoStartMatch.ToString()));

    public void GetMyMatchServer() => GetMine(GenDic("DuelService.myGame", "api/duel/mygame.php"), PlayerBattleToggleStatus.One);

    public void GetMyBettingServer() => GetMine(GenDic("DuelService.myBetting", "api/duel/mybetting.php"), PlayerBattleToggleStatus.Two);

    public void GetMyReportServer() => GetMine(ReportsOf(myInfoVo?.uid ?? PlayerBattleUtil.OwnUid), PlayerBattleToggleStatus.Three);

    public void GetHistoryServer(PlayerBattleSinglePlayerInfoVo playerInfo) => Post<PlayerBattleMatchInfoVo>(
        ReportsOf(playerInfo.uid), reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_HISTORY, reply));

    public void GetUserInfoServer(int playerId) => Post<PlayerBattlePlayerInfoVo>(
        Form("DuelService.getUserHonor", HonorPath, ("playerId", playerId)),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_USER_INFO, reply));

    /// <summary>Asks whether the two are still of one level.</summary>
    public void CheckChallengeLegal(int mUserid, int opponentId) => Post<PlayerBattleChallengeCheck>(
        Form("DuelService.getUserRanking", HonorPath, ("userId", mUserid), ("rivalId", opponentId)),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, reply, bool.FalseString));

    public void SendBettingInfo(PlayerBattleBetVo batInfo) => Post<PlayerBattleRefreshVo>(
        Form(
            "DuelService.betting", MatchesPath, ("rivalId", batInfo.batPlayerId), ("matchId", batInfo.matchId),
            ("batGemCount", batInfo.batGemCount), ("batGoldCount", batInfo.batGoldCount)),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE, reply, nameof(PlayerBattleViewState.Match)));

    /// <summary>Opens the party screen; <see cref="SaveChallengeParty"/> then sends the challenge.</summary>
    public void Challenge(int rivalId, int betGems, int betGold)
    {
        (mRivalId, mBetGems, mBetGold) = (rivalId, betGems, betGold);
        CommonProxyProvider.DeckProxy?.GetDeck(ApplicationFacade.GET_DECK_DUEL_CHALLENGE);
    }

    /// <summary>Opens the party screen; <see cref="SaveFightParty"/> then accepts this knight's challenge.</summary>
    public void Fight(int rivalId)
    {
        mRivalId = rivalId;
        CommonProxyProvider.DeckProxy?.GetDeck(ApplicationFacade.GET_DECK_DUEL_FIGHT);
    }

    public void SaveChallengeParty() => SendParty(
        Form("DuelService.challenge", "api/duel/challenge.php", ("rival", mRivalId), ("gems", mBetGems), ("gold", mBetGold)),
        PlayerBattleViewState.KnightLevel);

    public void SaveFightParty() => SendParty(Form("DuelService.toFight", "api/duel/tofight.php", ("rival", mRivalId)), PlayerBattleViewState.Challenge);

    public void ReplayBattle(int matchId) => Post<PVPInfoVO>(Form("DuelService.warReport", "api/duel/warreport.php", ("matchId", matchId)), reply =>
    {
        MainContainer.SetOTABackground("duel_bg");
        SoundHelper.PlayBG("mus_battle_main");
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
    });

    /// <param name="pageType">A <see cref="PlayerBattleRewardPageType"/>.</param>
    public void RewardGetDuelList(int pageType) => Post<RankRewardVo>(
        Form("DuelService.getDuelList", "api/duel/getduellist.php", ("type", pageType)),
        reply => SendNotification(RankRewardMediator.SET_CONTENT, reply));

    /// <summary>The gids of the twelve slots as a JSON list, 0 for an empty one.</summary>
    private static string ParseDeckInfo() =>
        $"[{Utils.IntArrayToStr(Enumerable.Range(0, DeckSlots).Select(slot => DeckProxy.cardSlots.ElementAtOrDefault(slot)?.gid ?? 0))}]";

    /// <summary>Tells the player what is wrong with the party, if anything is.</summary>
    private static bool CheckAndAlertParty()
    {
        DeckProxy decks = CommonProxyProvider.DeckProxy!;
        if (!decks.IsLeaderEmpty())
            return decks.CheckCanSave();
        PlayerBattleUtil.Tell("error.10015");
        return false;
    }

    private void SendParty(Dictionary<string, string?> form, PlayerBattleViewState changed)
    {
        if (!CheckAndAlertParty())
            return;

        form["deckInfoStr"] = ParseDeckInfo();
        Post<PlayerBattleRefreshVo>(form, reply =>
        {
            SendNotification(ApplicationFacade.POP_MODULE_STACK, true);
            SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE, reply, changed.ToString());
        });
    }

    private void GetMine(Dictionary<string, string?> form, PlayerBattleToggleStatus tab) => Post<PlayerBattleMineInfo>(form, reply =>
    {
        myInfoVo = reply.userinfo ?? myInfoVo;
        SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_MINE_REPORT, reply, Utils.IntToString((int)tab));
    });

    private Dictionary<string, string?> ReportsOf(int uid) => Form("DuelService.myWarReport", "api/duel/mywarreport.php", ("playerId", uid));

    private Dictionary<string, string?> Form(string action, string path, params (string Name, int Value)[] numbers)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        foreach ((string name, int value) in numbers)
            form[name] = Utils.IntToString(value);
        return form;
    }
}
