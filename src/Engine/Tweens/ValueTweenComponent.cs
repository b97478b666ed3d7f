namespace Engine.Tweens;

/// <summary>Changes one value of its object.</summary>
public abstract class ValueTweenComponent<T> : TweenComponent where T : struct
{
    public T From;
    public T To;

    /// <summary>The value as the object has it.</summary>
    protected abstract T Value { get; set; }

    protected override void Apply(float factor, bool finished) => Value = Mix(factor);

    protected abstract T Mix(float factor);

    /// <summary>Plays from the present value, in place of what the object's tween of this kind did before.</summary>
    private protected static TTween Begin<TTween>(ViewObject target, float seconds, T to) where TTween : ValueTweenComponent<T>, new()
    {
        var tween = Restart<TTween>(target, seconds);
        tween.From = tween.Value;
        tween.To = to;
        if (seconds > 0)
            tween.ResetToStart();
        else
            tween.JumpToEnd();
        tween.PlayForward();
        return tween;
    }
}
