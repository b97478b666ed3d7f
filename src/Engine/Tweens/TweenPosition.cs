using System.Numerics;

namespace Engine.Tweens;

/// <summary>Moves its object in the parent's space.</summary>
public class TweenPosition : ValueTweenComponent<Vector3>
{
    protected override Vector3 Value
    {
        get => LocalPosition;
        set => LocalPosition = value;
    }

    /// <summary>Plays from the present value, in place of what the object's tween of this kind did before.</summary>
    public static TweenPosition Begin(ViewObject target, float seconds, Vector3 to) => Begin<TweenPosition>(target, seconds, to);

    protected override Vector3 Mix(float factor) => Vector3.Lerp(From, To, factor);
}
