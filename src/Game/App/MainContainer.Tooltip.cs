namespace Game.App;

// One tool tip that any screen can put beside a widget.
public partial class MainContainer
{
    public ViewObject? tooltip;
    public Sprite? tooltipBG;
    public Label? tooltipText;

    /// <summary>Shows a text at a place in the target's space.</summary>
    public static void ShowTooltip(string content, ViewObject target, Vector3 offset) => throw new NotImplementedException();

    public static void HideTooltip() => throw new NotImplementedException();

    /// <summary>A tap on the tool tip.</summary>
    public void CloseTooltip(ViewObject? go) => HideTooltip();
}
