namespace Game.App.Container;

/// <summary>The one tool tip, which any screen can put beside a widget. It goes when the widget does.</summary>
public sealed class ToolTip : Component
{
    private const int LineWidth = 200;
    private const float Narrowest = 170;

    public Sprite ground = null!;
    public Label label = null!;

    private ViewObject? target;

    /// <summary>Shows a text at a place in the target's space.</summary>
    public void Show(string content, ViewObject target, Vector3 offset)
    {
        this.target = target;
        SetActive(true);
        Object.Position = target.ToWorldPoint(offset) - new Vector3(0, 0, 0.5f);
        label.LineWidth = LineWidth;
        label.Text = content;
        var size = label.PixelSize;
        ground.LocalScale = new Vector3(Math.Max(size.X, Narrowest) + 30 + 30, size.Y + 32 + 47, 1);
    }

    public void Hide() => SetActive(false);

    protected override void LateFrame()
    {
        if (!target.IsAlive() || !target.Shown)
            Hide();
    }
}
