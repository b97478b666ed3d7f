namespace Engine.Tweens;

public class TweenAlpha : TweenComponent
{
    public float From = 1f;
    public float To = 1f;

    /// <summary>Starts from the present value, in place of what this object's tween did before.</summary>
    public static TweenAlpha Begin(ViewObject target, float seconds, float to) => throw new NotImplementedException();
}
