namespace Game.Inventory.Equipment;

/// <summary>Says what a sacrifice has brought.</summary>
public sealed class EquipmentSacrifyResultView : Component
{
    private static EquipmentSacrifyResultView? _instance;

    public EquipmentSacrifyAttriChanged mSacrifyChanged = null!;

    private Action? mOkAction;

    public static void Show(EquipmentSacrifyData current, EquipmentSacrifyData next, Action? okAction)
    {
        _instance = _instance.OrNone() ?? EquipmentViews.Make<EquipmentSacrifyResultView>("EquipmentSacrifyResultView");
        _instance.SetActive(true);
        _instance.mOkAction = okAction;
        _instance.mSacrifyChanged.SetContent(current, next);
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_PAPERBURN);
    }

    public void Close() => SetActive(false);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(Close), 1);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private void OnClickOkBtn()
    {
        Close();
        mOkAction?.Invoke();
    }
}
