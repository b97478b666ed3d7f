using System.Numerics;

namespace Engine.Input;

/// <summary>
/// The area in which an object can be touched, in its own space. Until a size is set it fits the widgets at and below
/// the object, or the window when the object is a clipping panel.
/// </summary>
public sealed class TouchBox : Component
{
    [Copied] private Vector3 center;
    [Copied] private Vector3 size;
    private int slot = -1;

    /// <summary>Its z alone decides what is touched first, also while the box fits the widgets.</summary>
    public Vector3 Center
    {
        get => FitsWidgets ? new Vector3(Area.Center, center.Z) : center;
        set => center = value;
    }

    /// <summary>Setting it ends the fitting.</summary>
    public Vector3 Size
    {
        get => FitsWidgets ? new Vector3(Area.Size, size.Z) : size;
        set
        {
            if (FitsWidgets)
                center = Center;
            FitsWidgets = false;
            size = value;
        }
    }

    public bool FitsWidgets { get; set; } = true;

    /// <summary>
    /// A click only leads on, as from page to page, and costs nothing that doesn't come back by itself. It wants no more than a glance at what
    /// the one before has brought.
    /// </summary>
    public bool LeadsOn { get; set; }

    /// <summary>The upright box around the area in the world.</summary>
    public Box2 WorldBox => Bounds.Map(Area, Matrix4x4.CreateTranslation(0, 0, center.Z) * Object.ToWorld);

    /// <summary>The same in virtual pixels; empty without a camera that draws the object.</summary>
    public Box2 ScreenBox => OnScreen(WorldBox);

    /// <summary>What <see cref="ShowNew"/> has announced is still to come.</summary>
    public bool AwaitsNew => Display.HasWindow && Clock.GameTime < NewSince;

    internal static List<TouchBox> Running { get; } = [];

    /// <summary>The game time since which it can be touched, and does what it does.</summary>
    internal double NewSince { get; private set; }

    /// <summary>The area without its depth, in the object's own space.</summary>
    internal Box2 Area
    {
        get
        {
            if (!FitsWidgets)
                return Box2.Around(new Vector2(center.X, center.Y), new Vector2(size.X, size.Y));
            if (Get<Panel>() is { IsClipping: true } window)
                return window.ClipBox;
            return Get<Widget>() is { } widget ? widget.Shape : Bounds.Of(Object);
        }
    }

    internal float WorldZ => Object.ToWorldPoint(Center).Z;

    /// <summary>There is something new to see, from now on or in some seconds. Until then it can't be clicked.</summary>
    public void ShowNew(float inSeconds = 0) => NewSince = Clock.GameTime + inSeconds;

    /// <summary>Whether the areas meet on the screen, this one moved by some virtual pixels. Touching edges count.</summary>
    public bool Overlaps(TouchBox other, Vector2 offset = default) => Overlaps(other.WorldBox, offset);

    public bool Overlaps(Box2 worldBox, Vector2 offset = default)
    {
        var own = ScreenBox;
        var other = OnScreen(worldBox);
        if (own.IsEmpty || other.IsEmpty)
            return false;
        return own.Moved(offset).Overlaps(other);
    }

    /// <summary>
    /// Whether a line through this point of the world, straight away from the viewer, meets the area, grown on each
    /// side by a part of its size.
    /// </summary>
    internal bool IsUnder(Vector2 world, float growth = 0)
    {
        var area = Area;
        if (area.IsEmpty || !HitTesting.TryFind(Object, world, center.Z, out var local))
            return false;
        return growth == 0 ? area.Contains(local) : Box2.Around(area.Center, area.Size * (1 + growth * 2)).Contains(local);
    }

    internal override void Entering()
    {
        NewSince = Clock.GameTime;
        slot = Running.Count;
        Running.Add(this);
    }

    internal override void Leaving()
    {
        if (slot < 0)
            return;
        var last = Running[^1];
        Running[slot] = last;
        last.slot = slot;
        Running.RemoveAt(Running.Count - 1);
        slot = -1;
        Pointer.NoteLeaving(Object);
    }

    private Box2 OnScreen(Box2 world)
    {
        if (world.IsEmpty || HitTesting.CameraOf(Object) is not { } camera)
            return Box2.Empty;
        var low = camera.ToScreen(new Vector3(world.Left, world.Bottom, 0));
        var high = camera.ToScreen(new Vector3(world.Right, world.Top, 0));
        return new Box2(low.X, low.Y, high.X, high.Y);
    }
}
