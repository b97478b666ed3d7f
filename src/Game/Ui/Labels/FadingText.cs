namespace Game.Ui.Labels;

/// <summary>A text that appears and fades as its clip says.</summary>
public sealed class FadingText : Component
{
    /// <summary>Its default clip drives <see cref="mAlpha"/>.</summary>
    public ClipPlayer? ani;

    public Label? lb;
    public float mAlpha = 1;

    public void SetContext(object? o) => Utils.SetLabel(lb, o);

    public void PlayAni(object? ctx, Color color)
    {
        SetContext(ctx);
        if (lb.IsAlive())
            lb.Color = color;
        ani.OrNone()?.Play();
    }

    public void SetAlpha(float v)
    {
        if (lb.IsAlive())
            lb.Alpha = v;
    }

    protected override void Frame() => SetAlpha(mAlpha);
}
