using System.Numerics;

namespace Engine.Tweens;

public class TweenScale : TweenComponent
{
    public Vector3 From = Vector3.One;
    public Vector3 To = Vector3.One;

    /// <summary>Starts from the present value, in place of what this object's tween did before.</summary>
    public static TweenScale Begin(ViewObject target, float seconds, Vector3 to) => throw new NotImplementedException();
}
