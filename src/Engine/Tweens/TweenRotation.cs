using System.Numerics;

namespace Engine.Tweens;

public class TweenRotation : TweenComponent
{
    public Vector3 From;
    public Vector3 To;

    /// <summary>Starts from the present value, in place of what this object's tween did before.</summary>
    public static TweenRotation Begin(ViewObject target, float seconds, Vector3 to) => throw new NotImplementedException();
}
