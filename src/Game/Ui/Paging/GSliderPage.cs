namespace Game.Ui.Paging;

/// <summary>A page of a <see cref="GSlideView"/>.</summary>
public sealed class GSliderPage : Component
{
    public string titleKey = "";

    /// <summary>Off takes the page out of the rotation.</summary>
    public bool inSlide = true;

    /// <summary>Moves the page along, at once to the start of the way. One that moves away from the middle is hidden at its end.</summary>
    public void SlideTo(float fx, float tx, float time)
    {
        PlaceAt(fx);
        var tween = TweenPosition.Begin(Object, time, LocalPosition with { X = tx });
        if (MathF.Abs(tx) > MathF.Abs(fx))
            tween.Finished += _ => SetActive(false);
    }

    /// <summary>Shows the page at a place, where it stays.</summary>
    public void PlaceAt(float x)
    {
        Get<TweenPosition>()?.Stop();
        LocalPosition = LocalPosition with { X = x };
        SetActive(true);
    }
}
