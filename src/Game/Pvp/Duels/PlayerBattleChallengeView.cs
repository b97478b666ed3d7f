namespace Game.Pvp.Duels;

/// <summary>Asks for the stake of a challenge. It stays open while the player chooses a party.</summary>
public sealed class PlayerBattleChallengeView : StakeDialog
{
    public SinglePlayerInfo opponent = null!;
    public Label lab_knightLevel = null!;

    public event Action<PlayerBattleBetVo>? OnChallengeAction;

    /// <summary>Without a knight the dialog closes.</summary>
    public void SetContent(PlayerBattleSinglePlayerInfoVo? knight)
    {
        ShowIn(knight != null);
        opponent.SetContent(knight);
        lab_knightLevel.Text = PlayerBattleUtil.GetKnightLevelString(PlayerBattleUtil.GetKnightLevel(knight));
    }

    protected override void Confirm(PlayerBattleBetVo stake)
    {
        stake.batPlayerId = opponent.playerInfo!.uid;
        if (CanPay(stake))
            OnChallengeAction?.Invoke(stake);
    }
}
