namespace Game.Asleep.Widgets.Motion;

/// <summary>Plays the object's moves and fades each time it appears.</summary>
public sealed class TweenEffect : Component
{
    private IEnumerable<TweenComponent> Tweens =>
        Object.Components.OfType<TweenComponent>().Where(tween => tween is TweenPosition or TweenAlpha);

    protected override void Enabled()
    {
        foreach (var tween in Tweens)
            tween.PlayForward();
    }

    protected override void Disabled()
    {
        foreach (var tween in Tweens)
            tween.ResetToStart();
    }
}
