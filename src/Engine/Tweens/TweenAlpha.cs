namespace Engine.Tweens;

/// <summary>Fades its object's widget or panel, or else all widgets below it.</summary>
public class TweenAlpha : ValueTweenComponent<float>
{
    private Paint? paint;

    public TweenAlpha()
    {
        From = 1;
        To = 1;
    }

    protected override float Value
    {
        get => Paint.Alpha;
        set => Paint.Alpha = value;
    }

    private Paint Paint => paint ??= new Paint(Object);

    /// <summary>Plays from the present value, in place of what the object's tween of this kind did before.</summary>
    public static TweenAlpha Begin(ViewObject target, float seconds, float to) => Begin<TweenAlpha>(target, seconds, to);

    protected override float Mix(float factor) => float.Lerp(From, To, factor);
}
