namespace Game.Ui.Paging;

public partial class UIDraggablePages
{
    private bool bFirstPressed = true;
    private bool bIsDragging;
    private Vector3 LastTouchPos;
    private Box2 BoundsInClipPanelSpace;

    /// <summary>The finger moved; the pages follow it.</summary>
    public void OnDragging(Vector2 delta)
    {
        if (!IsRunning || MaxPageNum == 0)
            return;
        if (bFirstPressed)
        {
            bFirstPressed = false;
            StartDrag();
        }

        if (bIsDragging)
            Follow();
    }

    /// <summary>The finger was lifted after a drag of this way: a quick one turns the page, others settle on the nearest.</summary>
    public void OnDragOver(Vector2 delta)
    {
        bFirstPressed = true;
        // They may have been emptied under the finger.
        if (bIsDragging && MaxPageNum > 0)
            Settle(delta);
        bIsDragging = false;
    }

    /// <summary>The page nearest to the middle of the window.</summary>
    public int PosToPage()
    {
        if (Window is not { IsClipping: true } window)
            return CurrentPage;
        int nearest = CurrentPage;
        float least = float.MaxValue;
        for (int i = 0; i < MaxPageNum; i++)
        {
            var center = Object.ToSpaceOf(window.Object, new Vector3(CenterOf(i), 0));
            float distance = MathF.Abs(bVerticalPage ? window.ClipCenter.Y - center.Y : window.ClipCenter.X - center.X);
            if (distance >= least)
                continue;
            least = distance;
            nearest = i;
        }

        return nearest;
    }

    protected override void Enabled()
    {
        // Hidden in the middle of a drag, the pages would stand askew.
        if (bIsDragging && MaxPageNum > 0)
            LocalPosition = PlaceOf(CurrentPage);
        bFirstPressed = true;
        bIsDragging = false;
    }

    private void StartDrag()
    {
        bIsDragging = true;
        if (Window is { } window)
            BoundsInClipPanelSpace = CalculateRelativeBounds(window.Object);
        Get<TweenPosition>()?.Stop();
        LastTouchPos = Pointer.WorldPoint;
    }

    private void Follow()
    {
        Pointer.ClickNeedsStillness = true;
        var finger = Pointer.WorldPoint;
        var step = (Object.ToLocalPoint(finger) - Object.ToLocalPoint(LastTouchPos)) * scale;
        LastTouchPos = finger;
        if (Window is not { } window)
        {
            Position = Object.ToWorldPoint(step);
            return;
        }

        var before = Object.ToSpaceOf(window.Object, Vector3.Zero);
        Position = Object.ToWorldPoint(step);
        var moved = Object.ToSpaceOf(window.Object, Vector3.Zero) - before;
        BoundsInClipPanelSpace = BoundsInClipPanelSpace.Moved(new Vector2(moved.X, moved.Y));
        window.ConstrainTarget(Object, ref BoundsInClipPanelSpace);
    }

    private void Settle(Vector2 delta)
    {
        bool isFlick = (delta / Clock.FrameTime).LengthSquared() > UIClicker.FastMomentum;
        bool isOnward = bVerticalPage ? delta.Y > 0 : delta.X < 0;
        int page = isFlick ? CurrentPage + (isOnward ? 1 : -1) : PosToPage();
        // At either end a flick leads nowhere, but must not leave the pages askew.
        bool isThere = page < 0 || page >= MaxPageNum;
        if (!isThere || Vector3.DistanceSquared(LocalPosition, PlaceOf(CurrentPage)) > 1)
            SetCurrentPage(page);
    }
}
