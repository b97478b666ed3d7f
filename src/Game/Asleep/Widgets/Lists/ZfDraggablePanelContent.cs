namespace Game.Asleep.Widgets.Lists;

/// <summary>
/// An entry of a scrolling list that can be dragged out of it: the first step along the list scrolls, any other one takes
/// the entry.
/// </summary>
public class ZfDraggablePanelContent : Component
{
    /// <summary>The way of the entry since it was taken.</summary>
    protected Vector3 mOffset;

    private bool mIsDragging;
    private ScrollPanel? mDraggablePanel;
    private MotionType motion = MotionType.DragDrop;

    protected override void Created()
    {
        // Entries of view files scroll their list by themselves; here this decides.
        if (Get<DragsPanel>() is { } drags)
            drags.On = false;
    }

    protected virtual void OnDragStart() { }

    protected virtual void OnDragging(Vector2 step) { }

    protected virtual void OnDragDrop() { }

    private void OnPress(bool pressed)
    {
        // So that what lies below is found while this is held.
        if (Get<TouchBox>() is { } box)
            box.On = !pressed;
        if (!pressed)
        {
            LetGo();
            return;
        }

        mIsDragging = false;
        mDraggablePanel = GetInParents<ScrollPanel>();
        motion = MotionType.None;
        mOffset = Vector3.Zero;
    }

    private void OnDrag(Vector2 step)
    {
        if (!mIsDragging)
        {
            mIsDragging = true;
            motion = Classify(step);
            if (motion == MotionType.DragDrop)
            {
                OnDragStart();
                return;
            }

            mDraggablePanel!.Press(true);
        }

        if (motion == MotionType.Scroll)
        {
            mDraggablePanel.OrNone()?.Drag(step);
            return;
        }

        mOffset += new Vector3(step, 0);
        OnDragging(step);
    }

    private void LetGo()
    {
        if (motion == MotionType.Scroll)
            mDraggablePanel.OrNone()?.Press(false);
        else if (motion == MotionType.DragDrop)
            OnDragDrop();
        motion = MotionType.None;
    }

    private MotionType Classify(Vector2 step) => mDraggablePanel?.scale switch
    {
        { Y: 0 } when IsAlong(step.X, step.Y) => MotionType.Scroll,
        { X: 0, Y: not 0 } when IsAlong(step.Y, step.X) => MotionType.Scroll,
        _ => MotionType.DragDrop,
    };

    private static bool IsAlong(float along, float across) =>
        MathF.Abs(along) > 0.6f && MathF.Abs(across) < 20 && MathF.Abs(across / along) < 6;
}
