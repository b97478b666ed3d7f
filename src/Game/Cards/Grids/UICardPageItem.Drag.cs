namespace Game.Cards.Grids;

// Drags. The first step decides whether the card follows the finger or the pages do.
public partial class UICardPageItem
{
    /// <summary>The square of the speed, in virtual pixels a second, above which a light flick turns the page.</summary>
    private const float FlickMomentum = 10_000f;

    private const float PulledOut = 0.4f;

    /// <summary>No tile of any grid is being dragged.</summary>
    private static bool firstPressed = true;

    /// <summary>The copy that follows the finger.</summary>
    private UICardPageItem? CursorItem;

    /// <summary>The drag turns the pages.</summary>
    private bool isChangePage;

    private bool couldSwipe;

    private bool IsDragged => cardPage?.CurDraggingItem == this;

    public override void OnDragging()
    {
        base.OnDragging();
        if (firstPressed)
            StartDrag();
        if (IsDragged && isChangePage)
            pages.OnDragging(mOffset);
    }

    public override void OnDragOver()
    {
        if (!IsDragged)
            return;
        bool wasPulledOut = CursorItem != null;
        bool turnedPages = isChangePage;
        PutBack();
        // The screen's drop handler reads which tile is dragged.
        try
        {
            if (turnedPages)
                Flick();
            else if (wasPulledOut)
                Drop();
        }
        finally
        {
            LetGo();
        }
    }

    protected override void Disabled()
    {
        base.Disabled();
        CancelDrag();
    }

    private void StartDrag()
    {
        firstPressed = false;
        // Back over the tile it began on, the drag is still no tap.
        Pointer.ClickNeedsStillness = true;
        cardPage.CurDraggingItem = this;
        // What a lesson wants dragged comes out in any direction.
        if (IsForDragsOnly || MathF.Abs(mOffset.X) > MathF.Abs(mOffset.Y))
            PullOut();
        else
            isChangePage = pages.On;
    }

    private void PullOut()
    {
        if (!cardPage.CanDragX || IsMarked || data?.data == null)
            return;
        CursorItem = this.Copy(null);
        // The finger has to find what lies below.
        if (CursorItem.Get<TouchBox>() is { } box)
            box.On = false;
        ZfUICursor.SetCursor(CursorItem.Object);
        CursorItem.SetContent(data, true);
        card.SetAlpha(PulledOut);
        couldSwipe = pages.On;
        cardPage.SetDragPageEnable(false);
        cardPage.dragStartHandler?.Invoke(this);
    }

    /// <summary>Puts the card back without dropping it: the tile was hidden, or shows another card by now.</summary>
    private void CancelDrag()
    {
        if (!IsDragged)
            return;
        bool turnedPages = isChangePage;
        PutBack();
        LetGo();
        if (turnedPages)
            pages.OnDragOver(Vector2.Zero);
    }

    private void LetGo()
    {
        if (IsDragged)
            cardPage.CurDraggingItem = null;
    }

    private void PutBack()
    {
        firstPressed = true;
        isChangePage = false;
        if (CursorItem == null)
            return;
        ZfUICursor.ClearCursor();
        CursorItem = null;
        card.SetAlpha(1);
        cardPage.SetDragPageEnable(couldSwipe);
    }

    private void Flick()
    {
        int page = cardPage.GetCurPage();
        pages.OnDragOver(mOffset);
        float speed = mDraggingMomentumInSecond.Y;
        bool isFlick = speed * speed > FlickMomentum && speed * mOffset.Y > 0;
        if (isFlick && cardPage.CanDragY && cardPage.GetCurPage() == page)
            cardPage.SetCurrentPage(page + MathF.Sign(mOffset.Y));
    }

    private void Drop()
    {
        if (cardPage.dropHandler == null || data == null)
            return;
        var dropped = data;
        var result = cardPage.dropHandler(this);
        object? value = result.arguments?.data;
        switch (result.errorId)
        {
            case PageEventHandlerResultId.ADD when value is DeckItemVO added:
                cardPage.AddItem(new UICardPageItemVO(added));
                break;
            case PageEventHandlerResultId.DELETE or PageEventHandlerResultId.DELETE_CALM:
                cardPage.DeleteItem(dropped);
                break;
            case PageEventHandlerResultId.MARK when value is bool isMarked:
                Mark(isMarked, true);
                break;
            case PageEventHandlerResultId.REPLACE when value is DeckItemVO other:
                cardPage.ReplaceItem(dropped, new UICardPageItemVO(other));
                break;
            case PageEventHandlerResultId.ERROR:
                TellRefusal(result);
                break;
        }
    }
}
