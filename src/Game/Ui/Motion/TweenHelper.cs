namespace Game.Ui.Motion;

/// <summary>Short ways to tweens of values.</summary>
public static class TweenHelper
{
    public static Tween To(Func<float> getter, Action<float> setter, float endValue, float duration) => Tween.To(getter, setter, endValue, duration);

    public static Tween To(Func<Vector3> getter, Action<Vector3> setter, Vector3 endValue, float duration) =>
        Tween.To(getter, setter, endValue, duration);

    public static Tween To(Func<Vector2> getter, Action<Vector2> setter, Vector2 endValue, float duration) =>
        Tween.To(getter, setter, endValue, duration);

    public static TweenSequence Sequence() => new();

    /// <summary>Lets a panel pop up from half its size.</summary>
    public static Tween SimpleScaleTween(ViewObject target)
    {
        target.LocalScale = new Vector3(0.5f);
        return Tween.Scale(target, Vector3.One, 0.3f);
    }
}
