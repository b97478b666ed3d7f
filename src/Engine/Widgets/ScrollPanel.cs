using System.Numerics;

namespace Engine.Widgets;

public enum DragEffect { None, Momentum, MomentumAndSpring }

/// <summary>
/// A panel whose content is scrolled by dragging, with momentum and a spring back at the ends. Scrolling by v moves the
/// panel by v and its clip by -v, so that the window stays where it is.
/// </summary>
public sealed partial class ScrollPanel : Panel, ILayout, ISetByPlayer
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
    public float wheelStep = 120f;

    /// <summary>The part of the content that a reset shows: (0, 0) its top left, (1, 1) its bottom right.</summary>
    public Vector2 relativePositionOnReset;

    /// <summary>One handler for the end of a drag; setting it replaces the one before.</summary>
    public Action? onDragFinished;

    /// <summary>For a list with an entry in the middle: hears at each turn of the wheel how far it leads from here.</summary>
    public Action<Vector3>? onWheel;

    /// <summary>The content has come to where the wheel led.</summary>
    public Action? onWheelFinished;

    /// <summary>The box around all elements of a list that draws only some of them. The wheel leads to the others, too.</summary>
    public Func<Box2>? WholeList;

    private bool isResetRequested;

    /// <summary>Raised after every movement, by code too, with the movement.</summary>
    public event Action<Vector3>? OnMovingEvent;

    /// <summary>The same with sender and <see cref="MovingEventArgs"/>.</summary>
    public event EventHandler? movingHandler;

    /// <summary>Raised after every reset of the position.</summary>
    public event EventHandler? OnReposition;

    /// <summary>Asks for one reset of the position, once the panel is shown and what lies in it was laid out.</summary>
    [NotCopied]
    public bool resetPosition
    {
        get => isResetRequested;
        set
        {
            isResetRequested = value && !IsHeld;
            if (value && IsRunning)
                Layouts.Request(this);
        }
    }

    [NotCopied] public bool IsHeld { get; set; }

    public bool isPressDown { get; private set; }

    /// <summary>Moves the content, whatever its bounds.</summary>
    public void MoveRelative(Vector3 step)
    {
        if (IsHeld)
            return;
        home = null;
        Move(step);
    }

    public void MoveRelative(Vector2 step) => MoveRelative(new Vector3(step, 0));

    /// <summary>Stops all movement and shows what <see cref="relativePositionOnReset"/> says, by default the start.</summary>
    public void ResetPosition()
    {
        if (IsHeld)
        {
            // What is shorter now than the place is pulled back.
            Layouts.Request(this);
            return;
        }

        isResetRequested = false;
        SetDragAmount(relativePositionOnReset.X, relativePositionOnReset.Y);
        OnReposition?.Invoke(this, EventArgs.Empty);
    }

    /// <summary>Shows the start of the content through another window: its middle, width and height.</summary>
    public void ResetPosition(Vector4 window)
    {
        if (!IsHeld)
        {
            LocalPosition = Vector3.Zero;
            ClipRange = window;
        }

        ResetPosition();
    }

    /// <summary>Shows a part of the content: 0 the left or top end, 1 the right or bottom end. Locked axes stay.</summary>
    public void SetDragAmount(float x, float y, bool updateScrollBars = true)
    {
        if (IsHeld)
            return;
        StopSpring();
        glide = Vector2.Zero;
        InvalidateBounds();
        MoveTo(x, y);
        if (updateScrollBars)
            UpdateScrollBars();
    }

    /// <summary>Pulls the content back to where no gap is seen, at once or gliding. Returns whether that was needed.</summary>
    public bool RestrictWithinBounds(bool instant)
    {
        var back = Unlocked(this.ConstraintOf(bounds));
        if (back == Vector2.Zero)
            return false;
        if (!instant)
        {
            isSettling = true;
            return true;
        }

        glide = Vector2.Zero;
        Move(new Vector3(back, 0));
        return true;
    }

    internal override void Entering()
    {
        base.Entering();
        Running.Add(this);
        Listen(horizontal, listens: true);
        Listen(vertical, listens: true);
        MarkContent();
    }

    internal override void Leaving()
    {
        base.Leaving();
        Running.Remove(this);
        Listen(horizontal, listens: false);
        Listen(vertical, listens: false);
        glide = Vector2.Zero;
    }

    // Layouts come to panels last, when everything in them has its place.
    void ILayout.Reposition()
    {
        if (!IsRunning)
            return;
        if (isResetRequested)
            ResetPosition();
        else
            UpdateScrollBars();
        CloseGap();
    }

    // An axis without an amount stays where it is.
    private void MoveTo(float? x, float? y)
    {
        var box = bounds;
        if (box.IsEmpty || ClipSize is not { X: > 0, Y: > 0 })
            return;
        var window = ClipBox;
        var step = new Vector2(
            x is { } across ? window.Left - box.Left - (box.Width - window.Width) * across : 0,
            y is { } down ? window.Top - box.Top + (box.Height - window.Height) * down : 0);
        home = null;
        if (Unlocked(step) is var free && free != Vector2.Zero)
            Move(new Vector3(free, 0), false);
    }

    private void Move(Vector3 step, bool updateScrollBars = true)
    {
        LocalPosition += step;
        ClipCenter -= new Vector2(step.X, step.Y);
        if (updateScrollBars)
            UpdateScrollBars();
        // A listener that shows the position on a scroll bar doesn't scroll by that.
        bool ignoredBars = ignoresBars;
        ignoresBars = true;
        try
        {
            OnMovingEvent?.Invoke(step);
            movingHandler?.Invoke(this, new MovingEventArgs(step));
        }
        finally
        {
            ignoresBars = ignoredBars;
        }
    }

    private Vector2 Unlocked(Vector2 step) => new(scale.X == 0 ? 0 : step.X, scale.Y == 0 ? 0 : step.Y);
}
