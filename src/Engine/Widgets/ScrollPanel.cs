using System.Numerics;

namespace Engine.Widgets;

public enum DragEffect { None, Momentum, MomentumAndSpring }

/// <summary>
/// A panel whose content is scrolled by dragging, with momentum and a spring back at the ends. Scrolling by v moves the
/// panel by v and its clip by -v, so that the window stays where it is.
/// </summary>
public class ScrollPanel : Panel, ILayout
{
    /// <summary>How far the content follows a drag on each axis; 0 locks the axis.</summary>
    public Vector3 scale = new(0, 1, 0);

    public bool enableDrag = true;

    /// <summary>No dragging along an axis on which everything is seen.</summary>
    public bool disableDragIfFits;

    public DragEffect dragEffect = DragEffect.MomentumAndSpring;

    /// <summary>How long a throw glides, in hundredths of a second.</summary>
    public float momentumAmount = 35f;

    /// <summary>Virtual pixels for a notch of the wheel.</summary>
    public float scrollWheelStep = 120f;

    /// <summary>The part of the content that a reset shows: (0, 0) its top left, (1, 1) its bottom right.</summary>
    public Vector2 relativePositionOnReset;

    public ScrollBar? horizontalScrollBar;
    public ScrollBar? verticalScrollBar;

    /// <summary>One handler for the end of a drag; setting it replaces the one before.</summary>
    public Action? onDragFinished;

    /// <summary>Raised after every movement, by code too, with the movement.</summary>
    public event Action<Vector3>? OnMovingEvent;

    /// <summary>Raised after every reset of the position.</summary>
    public event EventHandler? OnReposition;

    /// <summary>Asks for a reset of the position in the next frame step.</summary>
    [NotCopied] public bool resetPosition { get; set; }

    /// <summary>The throw: the world units that the content moves in an ordinary frame.</summary>
    [NotCopied] public Vector3 momentum { get; set; }

    public bool IsMoving => momentum.LengthSquared() > 0.0001f;

    public bool isPressDown { get; private set; }

    /// <summary>The box around the content in the panel's own space. Once set, it is never worked out again.</summary>
    [NotCopied] public Box2 bounds { get; set; }

    public bool customizeBounds { get; private set; }

    /// <summary>Works the bounds out again when they are needed next; for content that changed without a layout.</summary>
    public void InvalidateBounds() { }

    /// <summary>The x of the clip's centre.</summary>
    [NotCopied]
    public float ClipX { set => ClipCenter = ClipCenter with { X = value }; }

    public void Press(bool pressed) { }

    public void Drag(Vector2 step) { }

    public void Scroll(float notches) { }

    /// <summary>Moves the content, whatever its bounds.</summary>
    public void MoveRelative(Vector3 step) => OnMovingEvent?.Invoke(step);

    public void MoveRelative(Vector2 step) => MoveRelative(new Vector3(step, 0));

    /// <summary>Shows the content's start, or what <see cref="relativePositionOnReset"/> says.</summary>
    public void ResetPosition() => OnReposition?.Invoke(this, EventArgs.Empty);

    /// <summary>Shows a part of the content: 0 the left or top end, 1 the right or bottom end.</summary>
    public void SetDragAmount(float x, float y, bool updateScrollBars = true) { }

    /// <summary>Pulls the content back to where no gap is seen; says whether it had to.</summary>
    public bool RestrictWithinBounds(bool instant) => false;

    /// <summary>The movement that brings a box of the panel's own space back inside the clip.</summary>
    public Vector2 ConstraintOf(Box2 box) => default;

    /// <summary>Glides until the panel stands at a local position.</summary>
    public void SpringTo(Vector3 localPosition, float strength = 13f, Action? done = null) { }

    public void StopSpring() { }

    /// <summary>Brings the scroll bars in step with the content.</summary>
    public void UpdateScrollBars(bool recomputeBounds = false) { }

    public void ResetScrollBar() { }

    void ILayout.Reposition() => ResetPosition();
}
