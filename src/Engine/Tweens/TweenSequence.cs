namespace Engine.Tweens;

/// <summary>Tweens one after another and together.</summary>
public sealed class TweenSequence : Tween
{
    /// <summary>Begins when all before it is over.</summary>
    public TweenSequence Then(Tween tween) => this;

    /// <summary>Begins together with the one added before it.</summary>
    public TweenSequence With(Tween tween) => this;

    public TweenSequence Wait(float seconds) => this;
}
