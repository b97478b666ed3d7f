namespace Game.Cards.Grids;

/// <summary>
/// A strip of cards of which the leftmost is shown large. While the strip moves, one card shrinks as the next one grows; let
/// go, it eases to where the card in focus rests.
/// </summary>
public sealed class UICardGrid : UICardGridBase
{
    /// <summary>At least this many cards on each side of the left edge are shown.</summary>
    private const int Neighbours = 6;

    private const float EasedPart = 0.1f;
    private const float AtRest = 1;
    private const float Still = 0.001f;

    /// <summary>The size of the card in focus.</summary>
    public float maxScale = 2;

    public float defaultZ = -1;

    private int mFocusingIndex;

    /// <summary>The strip was pressed and has not come to rest since.</summary>
    private bool bIndenting;

    private float mLastPosX;

    /// <summary>Another card came into focus; with its view object.</summary>
    public event EventHandler<SimpleEventArgs>? focusingHandler;

    /// <summary>The strip came to rest.</summary>
    public event EventHandler<SimpleEventArgs>? snapHandler;

    /// <summary>How much a card grows for each pixel of the way to the front.</summary>
    private float slope => (maxScale - 1) / cellWidth;

    public void FocusOnIndex(int index)
    {
        if (index < 0 || index >= elements.Count || !dragPanel.IsAlive())
            return;
        dragPanel.MoveRelative(new Vector3(scrolled - cellWidth * index, 0, 0));
        // At once, or the next step would ease back to the card before.
        Zoom();
    }

    public override void Clear()
    {
        base.Clear();
        mFocusingIndex = 0;
    }

    protected override void Frame()
    {
        if (!repositionNow)
            return;
        repositionNow = false;
        if (paddingAhead != null)
            paddingAhead.LocalPosition = new Vector3(0, 0, defaultZ);
        if (paddingTail != null)
            paddingTail.LocalPosition = new Vector3(PlaceOf(elements.Count, elements.Count - 1) + paddingPixels, 0, defaultZ);
        Zoom();
    }

    protected override void FixedStep()
    {
        if (elements.Count == 0)
            return;
        if (dragPanel.isPressDown)
        {
            bIndenting = true;
            Zoom();
        }
        else
        {
            float offset = cellWidth * Math.Min(mFocusingIndex, elements.Count - 1) - scrolled;
            if (MathF.Abs(offset) > AtRest)
            {
                dragPanel.MoveRelative(new Vector3(-EasedPart * offset, 0, 0));
                Zoom();
            }

            if (bIndenting && MathF.Abs(dragPanel.LocalPosition.X - mLastPosX) < Still)
            {
                bIndenting = false;
                snapHandler?.Invoke(this, new SimpleEventArgs());
            }
        }

        mLastPosX = dragPanel.LocalPosition.X;
    }

    private float PlaceOf(int index, int leftIndex) => (index > leftIndex ? maxScale + index - 1 : index) * cellWidth + paddingPixels;

    /// <summary>Places the cards near the left edge and hides all others.</summary>
    private void Zoom()
    {
        // The card at the left edge leaves and the one behind it arrives; at rest at the start none has left yet.
        int leftIndex = scrolled > 0 ? (int)(scrolled / cellWidth) : (int)(scrolled / cellWidth) - 1;
        float left = scrolled - leftIndex * cellWidth;
        int seen = Math.Max((int)(dragPanel.ClipSize.X / cellWidth), Neighbours);
        for (int i = 0; i < elements.Count; i++)
        {
            var card = elements[i];
            bool isNear = i >= leftIndex - Neighbours && i <= leftIndex + seen;
            if (isNear)
            {
                float scale = i == leftIndex ? maxScale - slope * left : i == leftIndex + 1 ? 1 + slope * left : 1;
                float shift = cellWidth * (scale - 1) / 2;
                card.LocalScale = new Vector3(scale, scale, 1);
                card.LocalPosition = new Vector3(PlaceOf(i, leftIndex) + (i > leftIndex ? -shift : shift), 0, defaultZ);
            }

            card.Active = isNear;
            if (isNear && card.LocalScale.X > (maxScale + 1) / 2 && i != mFocusingIndex)
            {
                mFocusingIndex = i;
                focusingHandler?.Invoke(this, new SimpleEventArgs(card));
            }
        }
    }
}
