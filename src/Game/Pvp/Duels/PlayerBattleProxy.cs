namespace Game.Pvp.Duels;

/// <summary>The requests of the duels. Each reply goes out as a notification whose type says which list it is.</summary>
[StartupModel(63)]
public sealed class PlayerBattleProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerBattleProxy";

    /// <summary>Lists the matches that are still to be fought, with which the hall opens.</summary>
    public const string MatchesAction = "DuelService.notStartGame";

    private const string ReportAction = "DuelService.myWarReport";
    private const string ChallengeAction = "DuelService.challenge", AcceptAction = "DuelService.toFight";

    // Refusals about the duel rather than the party.
    private const int FirstDuelError = 20121, LastDuelError = 20130;
    private const int DeckSlots = 12;

    // Of the duel whose party is being chosen.
    private int mRivalId;
    private int mBetGems;
    private int mBetGold;

    public PlayerBattleSinglePlayerInfoVo? myInfoVo { get; private set; }

    public static PlayerBattleProxy Instance => ProxyManager.GetProxy<PlayerBattleProxy>()!;

    /// <summary>Whether a challenge or its acceptance was refused for something that another party wouldn't change.</summary>
    public static bool IsDuelRefused(BaseVO refused) =>
        refused is { action: ChallengeAction or AcceptAction, code: >= FirstDuelError and <= LastDuelError };

    /// <summary>Marks the duels' button in the side bar as new, or takes the mark away.</summary>
    public void ShowNewMark(bool isNew) => SendNotification(
        ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(ApplicationFacade.MODULE_PLAYER_BATTLE, isNew ? NumberTip.New : 0));

    public void CheckPlayerBattleDuel() =>
        Ask<PlayerBattleToolBarStatus>("DuelService.getUserNew", [], reply => ShowNewMark(reply.duelNew));

    public void GetKnightInfo() => Ask<PlayerBattlePlayerInfoVo>("DuelService.duelList", [], reply =>
    {
        myInfoVo = reply.userinfo;
        SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_KNIGHT_LEVEL_INFO, reply);
    });

    public void GetMatchInfo(bool getNoStartMatch) => Ask<PlayerBattleMatchInfoVo>(
        getNoStartMatch ? MatchesAction : "DuelService.completeGame", [],
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_MATCH_INFO, reply, getNoStartMatch.ToString()));

    public void GetMyMatchServer() => GetMine("DuelService.myGame", [], PlayerBattleToggleStatus.One);

    public void GetMyBettingServer() => GetMine("DuelService.myBetting", [], PlayerBattleToggleStatus.Two);

    public void GetMyReportServer() => GetMine(ReportAction, About(myInfoVo?.uid ?? PlayerInfoProxy.OwnUid), PlayerBattleToggleStatus.Three);

    public void GetHistoryServer(PlayerBattleSinglePlayerInfoVo playerInfo) => Ask<PlayerBattleMatchInfoVo>(
        ReportAction, About(playerInfo.uid), reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_HISTORY, reply));

    public void GetUserInfoServer(int playerId) => Ask<PlayerBattlePlayerInfoVo>(
        "DuelService.getUserHonor",
        About(playerId),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_USER_INFO, reply));

    /// <summary>Asks whether the two are still of one level.</summary>
    public void CheckChallengeLegal(int mUserid, int opponentId) => Ask<PlayerBattleChallengeCheck>(
        "DuelService.getUserRanking",
        new() { ["userId"] = Utils.IntToString(mUserid), ["rivalId"] = Utils.IntToString(opponentId) },
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, reply, bool.FalseString));

    public void SendBettingInfo(PlayerBattleBetVo batInfo) => Ask<PlayerBattleRefreshVo>(
        "DuelService.betting",
        new()
        {
            ["rivalId"] = Utils.IntToString(batInfo.batPlayerId),
            ["matchId"] = Utils.IntToString(batInfo.matchId),
            ["batGemCount"] = Utils.IntToString(batInfo.batGemCount),
            ["batGoldCount"] = Utils.IntToString(batInfo.batGoldCount),
        },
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
        ChallengeAction,
        new() { ["rival"] = Utils.IntToString(mRivalId), ["gems"] = Utils.IntToString(mBetGems), ["gold"] = Utils.IntToString(mBetGold) },
        PlayerBattleViewState.KnightLevel);

    public void SaveFightParty() =>
        SendParty(AcceptAction, new() { ["rival"] = Utils.IntToString(mRivalId) }, PlayerBattleViewState.Challenge);

    public void ReplayBattle(int matchId) => Ask<PVPInfoVO>("DuelService.warReport", new() { ["matchId"] = Utils.IntToString(matchId) }, reply =>
    {
        MainContainer.SetOTABackground("duel_bg");
        SoundHelper.PlayBG(SoundName.BG_BATTLE);
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
    });

    /// <param name="pageType">A <see cref="PlayerBattleRewardPageType"/>.</param>
    public void RewardGetDuelList(int pageType) => Ask<RankRewardVo>(
        "DuelService.getDuelList", new() { ["type"] = Utils.IntToString(pageType) }, reply =>
            SendNotification(RankRewardMediator.SET_CONTENT, reply));

    /// <summary>The gids of the twelve slots as a JSON list, 0 for an empty one.</summary>
    private static string ParseDeckInfo() =>
        $"[{Utils.IntArrayToStr(Enumerable.Range(0, DeckSlots).Select(slot => DeckProxy.cardSlots.ElementAtOrDefault(slot)?.gid ?? 0))}]";

    /// <summary>Tells the player what is wrong with the party, if anything is.</summary>
    private static bool CheckAndAlertParty()
    {
        var decks = CommonProxyProvider.DeckProxy!;
        if (!decks.IsLeaderEmpty())
            return decks.CheckCanSave();
        PlayerBattleUtil.Tell("error.10015");
        return false;
    }

    private void SendParty(string action, Dictionary<string, string?> duel, PlayerBattleViewState changed)
    {
        if (!CheckAndAlertParty())
            return;

        duel["deckInfoStr"] = ParseDeckInfo();
        Ask<PlayerBattleRefreshVo>(action, duel, reply =>
        {
            ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_DECK_MANAGER);
            SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_REFRESH_SIGLE, reply, changed.ToString());
        });
    }

    private void GetMine(string action, Dictionary<string, string?> parameters, PlayerBattleToggleStatus tab) =>
        Ask<PlayerBattleMineInfo>(action, parameters, reply =>
        {
            myInfoVo = reply.userinfo ?? myInfoVo;
            SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_MINE_REPORT, reply, Utils.IntToString((int)tab));
        });

    private static Dictionary<string, string?> About(int playerId) => new() { ["playerId"] = Utils.IntToString(playerId) };
}
