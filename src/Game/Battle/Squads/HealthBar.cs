namespace Game.Battle.Squads;

/// <summary>A bar on which one sees for a moment how much a blow has taken.</summary>
public class HealthBar : HpSlider
{
    private const float Seconds = 1.5f;

    /// <summary>Lies behind the health.</summary>
    public Slider lost = null!;

    /// <summary>Call it before the value changes.</summary>
    public void MarkLoss()
    {
        lost.Value = sliderValue;
        Tween.To(() => lost.Value, value => lost.Value = value, 0, Seconds).Of(Object, nameof(lost)).Ease(Ease.InQuad);
    }
}
