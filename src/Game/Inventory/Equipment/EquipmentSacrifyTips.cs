namespace Game.Inventory.Equipment;

/// <summary>A short explanation beside an icon of the equipment screens.</summary>
public sealed class EquipmentSacrifyTips : EquipmentTip
{
    private static readonly Vector2 Margin = new(20, 0);
    private static readonly Vector2 Smallest = new(160, 80);
    private static EquipmentSacrifyTips? instance;

    public Label mLabel = null!;

    /// <inheritdoc cref="EquipmentTip.Open"/>
    public static void ShowPreview(
        ViewObject? trigger, string text, Vector3 targetPos, Vector3 offset, ViewObject? trans = null, Action<ViewObject>? closeCB = null)
    {
        instance = instance.OrNone() ?? EquipmentViews.Make<EquipmentSacrifyTips>("TipsView");
        instance.SetText(text);
        instance.Open(trigger, targetPos, offset, trans, closeCB);
    }

    public static void ClosePreview() => instance.OrNone()?.Close();

    private void SetText(string text)
    {
        mLabel.Text = text;
        mBackground.LocalScale = new Vector3(Vector2.Max(mLabel.LocalScale.AsVector2() * mLabel.RelativeSize + Margin, Smallest), 1);
    }
}
