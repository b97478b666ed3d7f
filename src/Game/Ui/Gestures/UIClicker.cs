namespace Game.Ui.Gestures;

/// <summary>
/// Turns touches into gestures: click, double click, long press and drag. Each gesture ends in exactly one of them. It
/// stands on something that can be touched; screens subscribe to its events or override its operations.
/// </summary>
public class UIClicker : Component
{
    /// <summary>The square of the speed, in virtual pixels a second, above which a drag is a flick.</summary>
    public const float FastMomentum = 2_440_625f;

    /// <summary>Off, a single click is told at once, without waiting for a second one.</summary>
    public bool bSingleClick = true;

    public bool bDoubleClick = true;

    /// <summary>Touches without a drag mean nothing, as in a lesson about dragging.</summary>
    [SetByCode] public bool IsForDragsOnly;

    /// <summary>A drag begins when the finger has moved further than this on one axis.</summary>
    protected int vergeXY = 20;

    protected int clickTimeoutMs = 400;
    protected int longPressTime = 500;

    /// <summary>A drag that has rested this long when the finger lets go is no flick, however quick its last step was.</summary>
    private const int RestMs = 100;

    /// <summary>All movement since the press.</summary>
    protected Vector2 mOffset;

    protected Vector2 mLastDelta;
    protected Vector2 mDraggingMomentumInSecond;

    private bool isDetecting;
    private int nDectecting;
    private int lastStep;
    private int nPress;
    private bool isTouchOver = true;
    private bool isLongPressed;
    private bool isDragging;

    /// <summary>The back key or another window ended the gesture. What was dragged goes back to where it was.</summary>
    protected internal bool IsCutShort { get; private set; }

    public event EventHandler<SimpleEventArgs>? singleClickHandler;

    public event EventHandler<SimpleEventArgs>? doubleClickHandler;

    public event EventHandler<SimpleEventArgs>? longPressStartHandler;

    public event EventHandler<SimpleEventArgs>? longPressOverHandler;

    /// <summary>With the whole way of the drag.</summary>
    public event EventHandler<SimpleEventArgs>? draggingHandler;

    /// <summary>With the whole way of the drag.</summary>
    public event EventHandler<SimpleEventArgs>? dragOverHandler;

    public virtual void OnDragging() => draggingHandler?.Invoke(this, new SimpleEventArgs(mOffset));

    public virtual void OnDragOver() => dragOverHandler?.Invoke(this, new SimpleEventArgs(mOffset));

    public virtual void OnDbClick()
    {
        if (bDoubleClick)
            doubleClickHandler?.Invoke(this, new SimpleEventArgs());
    }

    public virtual void OnSingleClick()
    {
        if (bSingleClick)
            singleClickHandler?.Invoke(this, new SimpleEventArgs());
    }

    public virtual void OnLongPressed() => longPressStartHandler?.Invoke(this, new SimpleEventArgs());

    public virtual void OnLongPressOver() => longPressOverHandler?.Invoke(this, new SimpleEventArgs());

    /// <summary>The speed of the last drag step in virtual pixels a second.</summary>
    public Vector2 GetDraggingMomentum() => mDraggingMomentumInSecond;

    public bool IsFastDraggingMomentum() => mDraggingMomentumInSecond.LengthSquared() > FastMomentum;

    /// <summary>Whether the touch area meets a box of the world; while dragging, as if the object lay under the finger.</summary>
    public bool IsIntersects(Box2 boundsInWorldCoord)
    {
        if (Get<TouchBox>() is not { } box)
            return false;
        return isDragging ? box.Overlaps(boundsInWorldCoord, mOffset) : box.WorldBox.Overlaps(boundsInWorldCoord);
    }

    protected virtual void OnPress(bool pressed)
    {
        isTouchOver = !pressed;
        if (!pressed)
        {
            if (Pointer.IsCutShort)
                CutShort();
            return;
        }

        if (isDetecting)
        {
            nPress++;
            return;
        }

        mOffset = mLastDelta = Vector2.Zero;
        nDectecting = lastStep = 0;
        nPress = 1;
        isDetecting = true;
        isLongPressed = isDragging = IsCutShort = false;
    }

    protected virtual void OnDrag(Vector2 delta)
    {
        if (!isDetecting)
            return;
        mOffset += delta;
        mLastDelta = delta;
        mDraggingMomentumInSecond = delta / Clock.FrameTime;
        lastStep = nDectecting;
        isDragging |= MathF.Abs(mOffset.X) > vergeXY || MathF.Abs(mOffset.Y) > vergeXY;
        if (!isDragging)
            return;
        OnDragging();
        if (!isLongPressed)
            return;
        OnLongPressOver();
        isLongPressed = false;
    }

    protected virtual void OnClick()
    {
        if (!bSingleClick && !IsForDragsOnly)
            singleClickHandler?.Invoke(this, new SimpleEventArgs());
    }

    protected override void Frame()
    {
        if (!isDetecting)
            return;
        nDectecting++;
        if (isDragging && HasPassed(RestMs, lastStep))
            mDraggingMomentumInSecond = Vector2.Zero;
        if (isTouchOver)
        {
            Conclude();
        }
        else if (!isDragging && !IsForDragsOnly && nPress <= 1 && !isLongPressed && HasPassed(longPressTime))
        {
            isLongPressed = true;
            OnLongPressed();
        }
    }

    // A tap that closed the screen must not act when that opens again. A drop still has to be told.
    protected override void Disabled() => isDetecting &= isDragging;

    private void CutShort()
    {
        IsCutShort = true;
        mOffset = mLastDelta = mDraggingMomentumInSecond = Vector2.Zero;
    }

    private void Conclude()
    {
        bool isWaiting = !isDragging && !isLongPressed && !IsCutShort && nPress < 2 && !HasPassed(clickTimeoutMs);
        if (isWaiting)
            return;
        isDetecting = false;
        if (isDragging)
            OnDragOver();
        else if (IsForDragsOnly)
            return;
        else if (isLongPressed)
            OnLongPressOver();
        else if (IsCutShort)
            return;
        else if (nPress >= 2)
            OnDbClick();
        else
            OnSingleClick();
    }

    private bool HasPassed(int milliseconds, int since = 0) => nDectecting - since > milliseconds / (1000 / FPSDisplay.currentFps);
}
