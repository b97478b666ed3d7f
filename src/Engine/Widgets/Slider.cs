using System.Numerics;

namespace Engine.Widgets;

public enum Axis { Horizontal, Vertical }

/// <summary>A value from 0 to 1 that the player can drag; without a touch box a progress bar.</summary>
public class Slider : Component
{
    /// <summary>Filled or stretched as far as the value goes.</summary>
    public Widget? Foreground;

    /// <summary>Stands at the value's end.</summary>
    public ViewObject? Thumb;

    public Axis Direction;

    /// <summary>How many values there are, ends included; 0 for any.</summary>
    public int Steps;

    /// <summary>One handler of changes; setting it replaces the one before.</summary>
    public Action<float>? OnValueChange;

    public event Action<float>? Changed;

    public float Value { get; set; }

    /// <summary>Draws the value again, after the foreground's full size changed.</summary>
    public virtual void ForceUpdate() => Changed?.Invoke(Value);
}
