namespace Engine.Tweens;

/// <summary>A value over time, given by its keys.</summary>
public sealed class Curve
{
    public Curve(params IReadOnlyList<CurveKey> keys) => Keys = keys;

    public IReadOnlyList<CurveKey> Keys { get; }

    public float At(float time) => 0;
}

/// <summary>The value at a time, and how it is reached from the key before.</summary>
public readonly record struct CurveKey(float Time, float Value, Ease Ease = Ease.Linear);
