namespace Game.Pvp.Duels;

/// <summary>Takes a bet on one side of a match, or shows the one that the player has placed.</summary>
public sealed class PlayerBattleBetView : StakeDialog
{
    // The challenger, and who was challenged.
    public BetSide left = null!;
    public BetSide right = null!;
    public OTA_Texture ota_background = null!;

    /// <summary>The pickers and the confirm button.</summary>
    public ViewObject stakePanel = null!;

    public ViewObject ownBetPanel = null!;
    public Label lab_ownCoins = null!;
    public Label lab_ownGold = null!;

    /// <summary>Shown in place of both once it is too late to bet.</summary>
    public ViewObject closedHint = null!;

    private PlayerBattleSingleMatchInfoVo? matchInfoVo;
    private PlayerBattleSinglePlayerInfoVo? chosen;

    public event Action<PlayerBattleBetVo>? OnConfirmClickEvent;

    public bool hasBat => matchInfoVo?.mineBatInfo != null;

    /// <summary>Without a match of two knights the dialog closes.</summary>
    /// <param name="checkMyBettingInfo">The player only looks.</param>
    public void SetBetContent(PlayerBattleSingleMatchInfoVo? match, bool checkMyBettingInfo)
    {
        matchInfoVo = match;
        if (match is not { challenger: { } challenger, beChallenger: { } challenged })
        {
            ShowIn(false);
            return;
        }

        ShowIn(true);
        ota_background.SetMiscRes("PlayerBattle_NoStart");
        left.SetContent(challenger);
        right.SetContent(challenged);
        stakePanel.Active = !hasBat && !checkMyBettingInfo;
        closedHint.Active = !hasBat && checkMyBettingInfo;
        ownBetPanel.Active = hasBat;
        if (match.mineBatInfo is not { } bet)
        {
            Choose(checkMyBettingInfo ? null : challenger);
            return;
        }

        Utils.SetLabel(lab_ownCoins, bet.batGemCount);
        Utils.SetLabel(lab_ownGold, bet.batGoldCount);
        Choose(bet.batPlayerId == challenger.uid ? challenger : challenged);
    }

    protected override void Created()
    {
        base.Created();
        left.knight.OnCheckHistoryAction = right.knight.OnCheckHistoryAction = tapped =>
        {
            if (stakePanel.Active)
                Choose(tapped);
        };
    }

    protected override void Confirm(PlayerBattleBetVo stake)
    {
        (stake.matchId, stake.batPlayerId) = (matchInfoVo!.matchId, chosen!.uid);
        int own = PlayerInfoProxy.OwnUid;
        if (PlayerBattleUtil.HasTargetPlayerInMatch(matchInfoVo, own) && chosen.uid != own)
        {
            PlayerBattleUtil.Tell(LocalizationKey.PLAYER_BATTLE_BETTING_OPPENT_WRONG);
        }
        else if (CanPay(stake))
        {
            OnConfirmClickEvent?.Invoke(stake);
            ShowIn(false);
        }
    }

    private void Choose(PlayerBattleSinglePlayerInfoVo? knight)
    {
        chosen = knight;
        left.MarkAsChosen(knight == matchInfoVo!.challenger);
        right.MarkAsChosen(knight == matchInfoVo.beChallenger);
    }
}
