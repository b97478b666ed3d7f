namespace Game.Ui.Numbers;

/// <summary>Sets a number picker to its largest number, or back to the smallest one.</summary>
public sealed class MaxButton : Component
{
    public NumberAdjustmentController numberAdjustment = null!;

    /// <summary>By default the one at or below the object.</summary>
    public Label? lab_text;

    private PictureButton? imageBtn;

    protected override void Created()
    {
        imageBtn = Get<PictureButton>();
        lab_text ??= GetInChildren<Label>(hiddenToo: true);
        TouchEvents.Of(this).Click = _ => Toggle();
        numberAdjustment.OnValueSet = Show;
        numberAdjustment.OnValueChanged += Show;
    }

    protected override void Enabled() => LeadsToMax();

    private void Show(int _) => LeadsToMax();

    private void Toggle() => numberAdjustment.SetCurrent(LeadsToMax() ? numberAdjustment.Max : numberAdjustment.Min);

    private bool LeadsToMax()
    {
        bool isSingle = numberAdjustment.Max == numberAdjustment.Min;
        if (imageBtn.IsAlive())
            imageBtn.isEnabled = !isSingle;
        bool leadsToMax = isSingle || numberAdjustment.CurrentValue != numberAdjustment.Max;
        Utils.SetLabel(lab_text, DataStr.getString(leadsToMax ? "vault.button.max" : "vault.button.min"));
        return leadsToMax;
    }
}
