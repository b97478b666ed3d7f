namespace Game.Pvp.Duels;

// Bets and challenges, and what changes in the list while it is shown.
public partial class PlayerBattleView
{
    /// <summary>The knight whose challenge button was tapped last.</summary>
    private PlayerBattleSinglePlayerInfoVo? opponentInfo;

    /// <summary>The real time up to which the list has been counted down; null for a list that stands still.</summary>
    private float? timeStamp;

    public event Action<PlayerBattleBetVo>? OnBettingAction;

    public event Action<PlayerBattleBetVo>? OnChallengeAction;

    /// <summary>The player accepts the challenge of the knight with this uid.</summary>
    public event Action<int>? OnBattleAction;

    /// <summary>A duel or a challenge has run out, which may have changed the player's honour.</summary>
    public event Action? Lapsed;

    public void OnGameTick()
    {
        if (timeStamp == null)
            return;

        CountDown();
        if (pages.Records.OfType<TimedDuelVo>().LastOrDefault(static record => record.time < 0) is { } over)
        {
            pages.Remove(over);
            Lapsed?.Invoke();
        }

        pages.ShowTimes();
    }

    /// <summary>Puts the record that the player's bet, challenge or acceptance has changed in the place of the old one.</summary>
    public void SetSingleContent(PlayerBattleRefreshVo change, PlayerBattleViewState page)
    {
        // The new record's time counts from now.
        CountDown();
        switch (page)
        {
            case PlayerBattleViewState.Match when change.games is [var match, ..]:
                pages.Replace(match, old => old.matchId == match.matchId);
                break;
            case PlayerBattleViewState.Challenge when change.challs is [var challenge, ..]:
                pages.Replace(challenge, old => old.uid == challenge.uid);
                break;
            case PlayerBattleViewState.KnightLevel:
                knightInfoVo?.challengeCount = change.challengeCount;
                if (change.beChallenger is { } knight)
                {
                    DuelPages.Replace(knightInfoVo?.KnightsOf((KnightLevel)Tab), knight, old => old.uid == knight.uid);
                    pages.Replace(knight, old => old.uid == knight.uid);
                }

                break;
        }

        Refill();
    }

    /// <summary>Takes note of a knight's new honour; another knight who has changed level leaves the pages until their tab is chosen again.</summary>
    public void RefreshUserInfo(PlayerBattleSinglePlayerInfoVo knight)
    {
        if (knight.uid == myInfoVo?.uid)
        {
            myInfoVo = knight;
            Refill();
        }
        else if (pages.Records.OfType<PlayerBattleSinglePlayerInfoVo>().FirstOrDefault(old => old.uid == knight.uid) is { } listed
            && PlayerBattleUtil.GetKnightLevel(listed) != PlayerBattleUtil.GetKnightLevel(knight))
        {
            pages.Remove(listed);
        }
    }

    /// <summary>The server has no objection to the challenge: asks for its stake.</summary>
    public void CheckChallengeLegal()
    {
        if (opponentInfo == null || knightInfoVo is not { challengeCount: > 0 })
            return;
        challengeView.SetLimits(StakeLimits.OfChallenge(PlayerBattleUtil.GetKnightLevel(opponentInfo)));
        challengeView.SetContent(opponentInfo);
        AndroidBackAction = () => challengeView.ShowIn(false);
    }

    private static void ShowBuyCoinView() => ApplicationFacade.Instance.SendNotification(
        ApplicationFacade.SHOW_BUY_MULTI_ITEM,
        new BuyMultiItemMessageVO(DuelConfig.coinId));

    private static bool CheckBettingLegal(PlayerBattleBetVo stake) => CanPay(stake.batGemCount, stake.batGoldCount);

    /// <summary>If not, the player is offered coins or told that gold is missing.</summary>
    private static bool CanPay(int coins, int gold)
    {
        if (Owned(DuelConfig.coinName) < coins)
        {
            ShowBuyCoinView();
            return false;
        }

        bool hasGold = Owned("gold") >= gold;
        if (!hasGold)
            PlayerBattleUtil.Tell(LocalizationKey.NOT_ENOUGH_GOLD, ignoreMask: true);
        return hasGold;
    }

    // Takes off all the whole seconds that have passed, even those in which another screen or a pause kept the ticks away.
    private void CountDown()
    {
        if (timeStamp is not { } counted)
            return;

        int seconds = (int)(Clock.RealTime - counted);
        timeStamp = counted + seconds;
        foreach (var record in pages.Records.OfType<TimedDuelVo>())
            record.time -= seconds;
    }

    private void OnBetButtonClick(PlayerBattleSingleMatchInfoVo match, bool showsOwnBet)
    {
        playerBattleBatView.SetLimits(StakeLimits.OfBet(PlayerBattleUtil.GetKnightLevel(match.challenger)));
        playerBattleBatView.SetBetContent(match, showsOwnBet);
        AndroidBackAction = () => playerBattleBatView.ShowIn(false);
    }

    private void OnChallengeButtonClick(PlayerBattleSinglePlayerInfoVo knight)
    {
        opponentInfo = knight;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_CHECK_CHALLENGE, knight.uid, bool.TrueString);
    }

    private void OnBattleButtonClick(PlayerBattleSingleChallengeInfoVo challenge)
    {
        if (CanPay(challenge.gem, challenge.gold))
            OnBattleAction?.Invoke(challenge.uid);
    }
}
