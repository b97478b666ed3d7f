namespace Game.Cards.Profiles;

/// <summary>A card of a <see cref="CardPicker"/>. Dragged sideways it scrolls the strip, dragged upwards it comes out.</summary>
public sealed class CardListItem : SortingCard
{
    private const float PulledOut = 0.4f;

    public Card card = null!;

    private CardPicker? picker;

    /// <summary>The next step begins a drag.</summary>
    private bool bFirst = true;

    private bool isPulledOut;

    /// <summary>Whether drags can scroll the strip.</summary>
    [SetByCode, NotCopied]
    public bool CanScroll
    {
        get => Get<DragsPanel>() is { On: true };
        set
        {
            if (Get<DragsPanel>() is { } drags)
                drags.On = value;
        }
    }

    public void SetContent(DeckItemVO vo) => data = vo;

    protected override void FirstShown()
    {
        picker = GetInParents<CardPicker>();
        if (Get<UIClicker>() is not { } clicker)
            return;
        clicker.singleClickHandler += (_, _) => picker?.OnCardClick(this);
        clicker.draggingHandler += (_, way) => Drag((Vector2)way.data!);
        clicker.dragOverHandler += (_, _) => Drop(clicker.IsCutShort);
    }

    protected override void Enabled()
    {
        if (data != null)
            card.SetDecorator(data);
    }

    protected override void Disabled()
    {
        if (isPulledOut)
            PutBack();
        bFirst = true;
    }

    private void Drag(Vector2 way)
    {
        if (!bFirst)
            return;
        bFirst = false;
        if (way.Y <= MathF.Abs(way.X))
            return;

        isPulledOut = true;
        CanScroll = false;
        var copy = this.Copy(null);
        if (copy.Get<TouchBox>() is { } box)
            box.On = false;
        copy.SetContent(data!);
        ZfUICursor.SetCursor(copy.Object);
        card.SetAlpha(PulledOut);
        picker?.OnCardDragStart(this);
    }

    private void Drop(bool isCutShort)
    {
        bFirst = true;
        if (!isPulledOut)
            return;
        PutBack();
        picker?.OnCardDragDrop(isCutShort ? null : this);
    }

    private void PutBack()
    {
        isPulledOut = false;
        ZfUICursor.ClearCursor();
        card.SetAlpha(1);
        CanScroll = true;
    }
}
