namespace Game.Asleep.Widgets.Motion;

/// <summary>An alpha for clips to drive.</summary>
public sealed class AniAlpha : Component
{
    public float mAlpha = 1f;

    public void SetAlpha(float value)
    {
        if (Get<Widget>() is { } widget)
            widget.Alpha = value;
    }

    protected override void Frame() => SetAlpha(mAlpha);
}
