namespace Engine.Tweens;

/// <summary>A value on its way to another one.</summary>
public sealed class Tween
{
    internal static void StepAll(float seconds) { }

    internal static void Reset() { }
}
