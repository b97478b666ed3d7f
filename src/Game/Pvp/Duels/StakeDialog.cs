namespace Game.Pvp.Duels;

/// <summary>Asks for a stake of duel coins and gold. One of the two has to reach its minimum.</summary>
public abstract class StakeDialog : DuelDialog
{
    /// <summary>This many clicks lead from nothing to the highest stake, or more where the least is smaller than such a step.</summary>
    private const int Steps = 100;

    public NumberAdjustmentController coinPicker = null!;
    public NumberAdjustmentController goldPicker = null!;
    public Label coinRange = null!;
    public Label goldRange = null!;
    public PictureButton confirmButton = null!;

    /// <summary>Says whether the player can pay the stake, and tells them if not.</summary>
    [SetByCode] public Func<PlayerBattleBetVo, bool>? OnCheckBettingLegal;

    private bool HasStake => Reaches(coinPicker) || Reaches(goldPicker);

    /// <summary>Both stakes begin at nothing.</summary>
    public void SetLimits(StakeLimits limits)
    {
        Limit(coinPicker, coinRange, limits.Coins);
        Limit(goldPicker, goldRange, limits.Gold);
    }

    protected abstract void Confirm(PlayerBattleBetVo stake);

    protected bool CanPay(PlayerBattleBetVo stake) => OnCheckBettingLegal?.Invoke(stake) != false;

    protected override void Created()
    {
        coinPicker.OnValueChanged += CheckConfirmButtonEnable;
        goldPicker.OnValueChanged += CheckConfirmButtonEnable;
    }

    protected void OnConfirmClick()
    {
        if (HasStake)
            Confirm(new PlayerBattleBetVo { batGemCount = coinPicker.CurrentValue, batGoldCount = goldPicker.CurrentValue });
        else
            PlayerBattleUtil.Tell(LocalizationKey.PLAYER_BATTLE_BETTING_WRONG, ignoreMask: true);
    }

    private static bool Reaches(NumberAdjustmentController picker) => picker.CurrentValue != 0 && picker.CurrentValue >= picker.MinClamp;

    private static void Limit(NumberAdjustmentController picker, Label range, (int Least, int Most) limits)
    {
        (picker.MinClamp, picker.Max, picker.Step) = (limits.Least, limits.Most, Math.Clamp(limits.Most / Steps, 1, limits.Least));
        picker.SetCurrent(0);
        range.Text = $"{Utils.IntToString(limits.Least)} ~ {Utils.IntToString(limits.Most)}";
    }

    private void CheckConfirmButtonEnable(int value) => confirmButton.isEnabled = HasStake;
}
