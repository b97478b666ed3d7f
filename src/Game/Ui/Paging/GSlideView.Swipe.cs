namespace Game.Ui.Paging;

public partial class GSlideView
{
    /// <summary>A last step longer than this turns the page, however short the whole way was.</summary>
    public int forceNextPageDragDistance = 30;

    private bool forceNext;
    private float dragOffset;

    /// <summary>Whether the pages can be swiped.</summary>
    public bool enableDrag { get; set; } = true;

    public bool isDraging { get; private set; }

    // Things on the pages that take touches pass them on by these names.
    private void Z_OnPress(bool isDown) => OnPress(isDown);

    private void Z_OnDrag(Vector2 step) => OnDrag(step);

    private void OnPress(bool isDown)
    {
        if (!enableDrag || !bInited)
            return;
        isDraging = isDown;
        ResetTweenTime();
        if (!isDown && dragOffset != 0)
            EndDrag();
        dragOffset = 0;
        forceNext = false;
    }

    private void OnDrag(Vector2 step)
    {
        if (!enableDrag || !isDraging)
            return;
        // What is touched on a page goes along with the finger, and is under it still at the end.
        Pointer.ClickNeedsStillness = true;
        dragOffset += step.X;
        forceNext = MathF.Abs(step.X) > forceNextPageDragDistance;
        int neighbour = GetIndex(dragOffset < 0);
        if (neighbour == curIndex)
            return;
        for (int i = 0; i < slidePages.Length; i++)
        {
            // The finger may have come from the other side.
            if (i != curIndex && i != neighbour)
                slidePages[i].SetActive(false);
        }

        slidePages[curIndex].PlaceAt(dragOffset);
        slidePages[neighbour].PlaceAt(dragOffset + SideOf(dragOffset));
    }

    private void EndDrag()
    {
        int neighbour = GetIndex(dragOffset < 0);
        if (neighbour == curIndex)
            return;
        float side = SideOf(dragOffset);
        float way = MathF.Abs(dragOffset);
        float time = tweenTime * way / slideWitdh;
        var current = slidePages[curIndex];
        if (forceNext || way >= slideWitdh * 0.5f)
        {
            time = MathF.Max(tweenTime - time, 0);
            current.SlideTo(dragOffset, -side, time);
            slidePages[neighbour].SlideTo(dragOffset + side, 0, time);
            curIndex = neighbour;
        }
        else
        {
            current.SlideTo(dragOffset, 0, time);
            slidePages[neighbour].SlideTo(dragOffset + side, side, time);
        }

        FinishIn(time);
    }

    /// <summary>The place of the neighbour that a drag brings in.</summary>
    private float SideOf(float drag) => drag < 0 ? slideWitdh : -slideWitdh;
}
