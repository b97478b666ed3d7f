namespace Game.Login.Loading;

/// <summary>Lets a flame ride on the end of the progress bar.</summary>
public sealed class LoadingBar : Component
{
    private const float Start = 57;
    private const float Ahead = 5;

    public Widget flamingHead = null!;
    public Widget progressForeground = null!;

    /// <summary>The flame goes with the bar.</summary>
    [SetByCode] public bool sholdScale;

    public void OnSliderChange(float value)
    {
        bool isAtStart = value is > 0 and < 0.01f;
        sholdScale = value is > 0.01f and <= 1;
        flamingHead.SetActive(isAtStart || sholdScale);
        if (isAtStart)
            Place(Start);
    }

    protected override void Frame()
    {
        if (sholdScale)
            Place(progressForeground.LocalPosition.X + progressForeground.LocalScale.X + Ahead);
    }

    private void Place(float x) => flamingHead.LocalPosition = flamingHead.LocalPosition with { X = x };
}
