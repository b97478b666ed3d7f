using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// Shows which part of something long is seen, and lets the player move it. Track and handle are widgets of the same
/// parent.
/// </summary>
public sealed class ScrollBar : Component
{
    // In virtual pixels: a shorter handle is hard to catch.
    private const float ShortestHandle = 28f;

    /// <summary>The track.</summary>
    public Widget? Background;

    /// <summary>The handle.</summary>
    public Widget? Foreground;

    public Axis Direction = Axis.Vertical;

    /// <summary>Keeps the handle's own length instead of showing <see cref="Size"/> by it.</summary>
    public bool HasFixedHandle;

    /// <summary>One handler for the end of a drag; setting it replaces the one before.</summary>
    public Action? OnDragFinished;

    [Copied] private float value;
    [Copied] private float size = 1f;
    [Copied] private float alpha = 1f;
    private float grip;

    /// <summary>Raised when value or size really changed.</summary>
    public event Action<ScrollBar>? Changed;

    /// <summary>The wheel turned over the bar, by this many notches. What the bar belongs to knows how far that is.</summary>
    public event Action<float>? Scrolled;

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Value
    {
        get => value;
        set => Set(value, size);
    }

    /// <summary>The seen part, 0 to 1.</summary>
    public float Size
    {
        get => size;
        set => Set(this.value, value);
    }

    /// <summary>Of handle and track. An invisible bar can't be moved by the player.</summary>
    public float Alpha
    {
        get => alpha;
        set
        {
            alpha = value;
            if (Background.IsAlive())
                Background.Alpha = value;
            if (Foreground.IsAlive())
                Foreground.Alpha = value;
        }
    }

    public bool IsPressed { get; private set; }

    /// <summary>Places the handle.</summary>
    public void ForceUpdate()
    {
        if (!Background.IsAlive() || !Foreground.IsAlive())
            return;
        var track = Background.BoxInParent();
        float handle = HandleShare(track);
        float start = (1 - handle) * value;
        var box = track.Part(Direction, start, start + handle);
        if (HasFixedHandle)
            box = Box2.Around(box.Center, Foreground.BoxInParent().Size);
        else
            box = Keep(box, Foreground.BoxInParent());
        Foreground.Fill(box);
    }

    /// <summary>Shows a window of some length that lies at an offset in something longer.</summary>
    internal void Follow(float offset, float whole, float window)
    {
        float hidden = whole - window;
        // What was pulled beyond its end shows less and less of itself.
        float beyond = MathF.Max(0, MathF.Max(-offset, offset - hidden));
        Set(hidden > 0 ? offset / hidden : 0, hidden > 0 ? (window - beyond) / whole : 1);
        float shown = hidden > 0.5f ? 1 : 0;
        if (alpha != shown)
            Alpha = shown;
    }

    protected internal override void Created() => ForceUpdate();

    private void OnPress(bool pressed)
    {
        if (!Background.IsAlive() || (pressed && alpha <= 0))
            return;
        if (!pressed)
        {
            if (!IsPressed)
                return;
            IsPressed = false;
            OnDragFinished?.Invoke();
            return;
        }

        IsPressed = true;
        var track = Background.BoxInParent();
        float handle = HandleShare(track);
        grip = Pointed(track) - (1 - handle) * value;
        if (grip >= 0 && grip <= handle)
            return;
        // Beside the handle: it jumps under the pointer.
        grip = handle / 2;
        FollowPointer();
    }

    private void OnDrag(Vector2 step)
    {
        if (IsPressed && Background.IsAlive())
            FollowPointer();
    }

    private void OnScroll(float notches) => Scrolled?.Invoke(notches);

    private void FollowPointer()
    {
        var track = Background!.BoxInParent();
        float way = 1 - HandleShare(track);
        if (way > 0)
            Value = (Pointed(track) - grip) / way;
    }

    private float Pointed(Box2 track) => track.ShareAt(Direction, Pointer.OnPlaneOf(Background!.Object.Parent ?? Background.Object));

    private float HandleShare(Box2 track)
    {
        float length = track.Length(Direction);
        if (length <= 0)
            return 1;
        float handle = HasFixedHandle && Foreground.IsAlive()
            ? Foreground.BoxInParent().Length(Direction)
            : MathF.Max(length * size, ShortestHandle);
        return MathF.Min(1, handle / length);
    }

    // Across the track the handle keeps its own place and thickness.
    private Box2 Keep(Box2 box, Box2 own) => Direction == Axis.Horizontal
        ? box with { Bottom = own.Bottom, Top = own.Top }
        : box with { Left = own.Left, Right = own.Right };

    private void Set(float newValue, float newSize)
    {
        newValue = float.IsNaN(newValue) ? 0 : Math.Clamp(newValue, 0, 1);
        newSize = float.IsNaN(newSize) ? 1 : Math.Clamp(newSize, 0, 1);
        if (value == newValue && size == newSize)
            return;
        value = newValue;
        size = newSize;
        if (!wasCreated)
            return;
        ForceUpdate();
        Changed?.Invoke(this);
    }
}
