namespace Engine.Tweens;

public class TweenColor : TweenComponent
{
    public Color From = Color.White;
    public Color To = Color.White;

    /// <summary>Starts from the present value, in place of what this object's tween did before.</summary>
    public static TweenColor Begin(ViewObject target, float seconds, Color to) => throw new NotImplementedException();
}
