namespace Game.Asleep.Widgets;

/// <summary>Widens a button with its caption.</summary>
public sealed class AutoSizeButton : Component
{
    private const float Margin = 20f;

    public PictureButton? btn;
    public Label? lb_text;
    public float minWidth = 220f;

    protected override void FirstShown()
    {
        // The touch area grows along.
        if (btn.IsAlive() && btn.Get<TouchBox>() is { } box)
            box.FitsWidgets = true;
    }

    protected override void Frame()
    {
        if (btn.OrNone()?.target is { } ground && lb_text.IsAlive())
            ground.LocalScale = new Vector3(MathF.Max(minWidth, lb_text.PixelSize.X + Margin), ground.LocalScale.Y, 1);
    }
}
