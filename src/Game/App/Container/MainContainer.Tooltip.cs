namespace Game.App.Container;

// One tool tip that any screen can put beside a widget. It goes when the widget does.
public partial class MainContainer
{
    private const int TipLineWidth = 200;
    private const float NarrowestTip = 170;

    public ViewObject? tooltip;
    public Sprite? tooltipBG;
    public Label? tooltipText;

    private ViewObject? tipTarget;

    /// <summary>Shows a text at a place in the target's space.</summary>
    public static void ShowTooltip(string content, ViewObject target, Vector3 offset) => instance?.ShowTip(content, target, offset);

    public static void HideTooltip()
    {
        if (instance?.tooltip is { } tip && tip.IsAlive())
            tip.Active = false;
    }

    /// <summary>A tap on the tool tip.</summary>
    public void CloseTooltip(ViewObject? go) => HideTooltip();

    private void EndOrphanedTip()
    {
        if (!HasLeft(tipTarget))
            return;
        tipTarget = null;
        HideTooltip();
    }

    private void ShowTip(string content, ViewObject target, Vector3 offset)
    {
        if (!tooltip.IsAlive() || !tooltipBG.IsAlive() || !tooltipText.IsAlive() || !target.IsAlive())
            return;
        tipTarget = target;
        tooltip.Active = true;
        tooltip.Position = target.ToWorldPoint(offset) - new Vector3(0, 0, 0.5f);
        tooltipText.LineWidth = TipLineWidth;
        tooltipText.Text = content;
        Vector2 text = tooltipText.PixelSize;
        tooltipBG.LocalScale = new Vector3(Math.Max(text.X, NarrowestTip) + 30 + 30, text.Y + 32 + 47, 1);
    }
}
