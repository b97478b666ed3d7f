using System.Numerics;

namespace Engine.Tweens;

/// <summary>Turns its object, never the short way round: from 0 to 350 degrees is nearly a full turn.</summary>
public sealed class TweenRotation : ValueTweenComponent<Vector3>
{
    protected override Vector3 Value
    {
        get => LocalAngles;
        set => LocalAngles = value;
    }

    protected override Vector3 Mix(float factor) => Vector3.Lerp(From, To, factor);
}
