using System.Numerics;

namespace Engine.Widgets;

public partial class ScrollPanel
{
    // Up to this many objects are measured whenever it matters, since lists move their rows without a word.
    private const int FewObjects = 1000;

    private static readonly List<ScrollPanel> Running = [];

    [Copied] private Box2 content = Box2.Empty;
    [Copied] private bool isContentSet;
    [Copied] private ScrollBar? horizontal;
    [Copied] private ScrollBar? vertical;
    private Vector2 laidOut;
    private bool isMeasured;
    private bool isLarge;
    private bool ignoresBars;

    /// <summary>The box around the content in the panel's own space. Once set, it is never worked out again.</summary>
    [NotCopied]
    public Box2 bounds
    {
        get
        {
            if (!isContentSet && !(isMeasured && isLarge))
                Measure();
            return content;
        }
        set
        {
            content = value;
            isContentSet = true;
            Layouts.Request(this);
        }
    }

    public bool customizeBounds => isContentSet;

    public ScrollBar? horizontalScrollBar
    {
        get => horizontal;
        set => Replace(ref horizontal, value);
    }

    public ScrollBar? verticalScrollBar
    {
        get => vertical;
        set => Replace(ref vertical, value);
    }

    /// <summary>The x of the clip's centre.</summary>
    [NotCopied]
    public float ClipX { set => ClipCenter = ClipCenter with { X = value }; }

    /// <summary>A row fades only where it goes on, so its first and last things stand there whole.</summary>
    internal override Edges Fades => scale is { X: not 0, Y: 0 } && bounds is { IsEmpty: false } box
        ? new(Math.Clamp(ClipBox.Left - box.Left, 0, FadeWidth), 0, Math.Clamp(box.Right - ClipBox.Right, 0, FadeWidth), 0)
        : base.Fades;

    /// <summary>Measures the content anew when it matters next. Grids and tables below the panel do this themselves.</summary>
    public void InvalidateBounds() => isMeasured = false;

    /// <summary>Brings the scroll bars in step with the content.</summary>
    public void UpdateScrollBars(bool recalculateBounds = false)
    {
        if (recalculateBounds)
            InvalidateBounds();
        if (!horizontal.IsAlive() && !vertical.IsAlive())
            return;
        var box = bounds;
        var window = ClipBox;
        bool ignoredBars = ignoresBars;
        ignoresBars = true;
        try
        {
            horizontal.OrNone()?.Follow(window.Left - box.Left, box.Width, window.Width);
            vertical.OrNone()?.Follow(box.Top - window.Top, box.Height, window.Height);
        }
        finally
        {
            ignoresBars = ignoredBars;
        }
    }

    /// <summary>Sets both scroll bars to their start.</summary>
    public void ResetScrollBar()
    {
        Reset(horizontal);
        Reset(vertical);

        static void Reset(ScrollBar? bar)
        {
            if (!bar.IsAlive())
                return;
            bar.Value = 0;
            bar.ForceUpdate();
        }
    }

    /// <summary>The content was laid out anew. If it became shorter, the window is never left beyond its end.</summary>
    public void MarkContent()
    {
        InvalidateBounds();
        Layouts.Request(this);
    }

    /// <summary>The front-most panel whose window lies under a point of the screen, unless the object covers it.</summary>
    internal static ScrollPanel? FindUnder(Vector2 screen, ViewObject? cover)
    {
        ScrollPanel? front = null;
        var behind = cover;
        foreach (var panel in Running)
        {
            if (!panel.IsClipping || HitTesting.CameraOf(panel.Object) is not { TakesTouches: true } camera)
                continue;
            var world = camera.ToWorld(screen);
            if (HitTesting.IsClippedAway(panel.Object, new Vector2(world.X, world.Y)) || (behind != null && !Covers(panel.Object, behind)))
                continue;
            front = panel;
            behind = panel.Object;
        }

        return front;
    }

    private static bool Covers(ViewObject thing, ViewObject other)
    {
        int z = Display.ZStep(thing.Position.Z);
        int otherZ = Display.ZStep(other.Position.Z);
        return z != otherZ ? z < otherZ : HitTesting.IsLater(thing, other);
    }

    private void CloseGap()
    {
        if (!IsClipping || bounds is not { IsEmpty: false } box)
            return;
        bool isShorter = box.Width < laidOut.X || box.Height < laidOut.Y;
        laidOut = new Vector2(box.Width, box.Height);
        if (!isShorter || isPressDown || isSettling || spring != null)
            return;
        var window = ClipBox;
        if ((box.Top > window.Top && box.Bottom > window.Bottom) || (box.Left < window.Left && box.Right < window.Right))
            RestrictWithinBounds(instant: true);
    }

    private void Measure()
    {
        content = Bounds.Of(Object);
        isMeasured = true;
        int left = FewObjects;
        isLarge = HasMoreThan(ref left, Object);
    }

    private static bool HasMoreThan(ref int left, ViewObject place)
    {
        foreach (var child in place.Children.Span)
        {
            if (--left < 0 || HasMoreThan(ref left, child))
                return true;
        }

        return false;
    }

    private void Replace(ref ScrollBar? bar, ScrollBar? value)
    {
        if (IsRunning)
            Listen(bar, listens: false);
        bar = value;
        if (!IsRunning)
            return;
        Listen(bar, listens: true);
        Layouts.Request(this);
    }

    private void Listen(ScrollBar? bar, bool listens)
    {
        if (!bar.IsAlive())
            return;
        bar.Changed -= FollowBar;
        bar.Scrolled -= Scroll;
        if (!listens)
            return;
        bar.Changed += FollowBar;
        bar.Scrolled += Scroll;
    }

    private void FollowBar(ScrollBar bar)
    {
        if (ignoresBars)
            return;
        StopSpring();
        glide = Vector2.Zero;
        MoveTo(bar == horizontal ? bar.Value : null, bar == vertical ? bar.Value : null);
    }
}
