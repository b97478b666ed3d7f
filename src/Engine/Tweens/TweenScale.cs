using System.Numerics;

namespace Engine.Tweens;

/// <summary>Scales its object.</summary>
public class TweenScale : ValueTweenComponent<Vector3>
{
    public TweenScale()
    {
        From = Vector3.One;
        To = Vector3.One;
    }

    protected override Vector3 Value
    {
        get => LocalScale;
        set => LocalScale = value;
    }

    /// <summary>Plays from the present value, in place of what the object's tween of this kind did before.</summary>
    public static TweenScale Begin(ViewObject target, float seconds, Vector3 to) => Begin<TweenScale>(target, seconds, to);

    protected override Vector3 Mix(float factor) => Vector3.Lerp(From, To, factor);
}
