namespace Engine.Tweens;

/// <summary>Colours its object's widget, or else all widgets below it.</summary>
public sealed class TweenColor : ValueTweenComponent<Color>
{
    private Paint? paint;

    public TweenColor()
    {
        From = Color.White;
        To = Color.White;
    }

    protected override Color Value
    {
        get => Paint.Color;
        set => Paint.Color = value;
    }

    private Paint Paint => paint ??= new Paint(Object);

    protected override Color Mix(float factor) => Color.Lerp(From, To, factor);
}
