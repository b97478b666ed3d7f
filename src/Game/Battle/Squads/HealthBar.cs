namespace Game.Battle.Squads;

/// <summary>A bar on which the health that a blow has taken runs out, and around which a light beats at each blow when little is left.</summary>
public sealed class HealthBar : HpSlider
{
    private const float Little = 0.2f;
    private const float UntilLossRuns = 0.4f;
    private const float LossSeconds = 0.6f;

    /// <summary>Lies behind the health.</summary>
    public Slider lost = null!;

    public ViewObject danger = null!;

    /// <summary>One more blow may be the last.</summary>
    public bool IsLow { get; private set; }

    /// <summary>A new battle begins, in which no blow has taken anything yet.</summary>
    public void Reset()
    {
        Tween.StopAll(Object);
        sliderValue = lost.Value = 0;
    }

    /// <param name="share">Of the whole health.</param>
    public void Show(float share)
    {
        if (share < sliderValue)
        {
            // What the last blow took may still be running out, and goes on with this one.
            Tween.StopAll(Object);
            lost.Value = MathF.Max(lost.Value, sliderValue);

            // The ends of both bars look different, so what is left of the lower one would show.
            Tween.To(() => lost.Value, value => lost.Value = value, share, LossSeconds).Delay(UntilLossRuns).Of(Object, nameof(lost))
                .OnDone(() => lost.Value = 0);
        }

        sliderValue = share;

        // The light beats a few times whenever it appears. Endless, it would keep the screen busy.
        IsLow = share is > 0 and < Little;
        danger.Active = false;
        danger.Active = IsLow;
    }
}
