namespace Engine.Widgets;

/// <summary>Shows which part of something long is seen and lets the player move it.</summary>
public class ScrollBar : Component
{
    public Widget? Background;

    /// <summary>The handle.</summary>
    public Widget? Foreground;

    public Axis Direction = Axis.Vertical;

    /// <summary>Keeps the handle's own length instead of showing <see cref="Size"/> by it.</summary>
    public bool HasFixedHandle;

    /// <summary>One handler for the end of a drag; setting it replaces the one before.</summary>
    public Action? OnDragFinished;

    public event Action<ScrollBar>? Changed;

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Value { get; set; }

    /// <summary>The seen part, 0 to 1.</summary>
    public float Size { get; set; } = 1f;

    /// <summary>Fades handle and background.</summary>
    public float Alpha { get; set; } = 1f;

    /// <summary>Places the handle at once.</summary>
    public void ForceUpdate() => Changed?.Invoke(this);
}
