namespace Game.Upgrades.Workshops;

/// <summary>A workshop with one slot. Its card's tile leaves the grid, and a second card changes places with the first.</summary>
public abstract class SingleCardWorkshopView : WorkshopView
{
    public StorageLeader cardStorage = null!;

    /// <summary>The card in the slot.</summary>
    [NotCopied]
    public DeckItemVO? curCard { get; private set; }

    public override Action KeepChoice()
    {
        var chosen = curCard;
        return () =>
        {
            var tile = picker.itemsVo?.Find(item => item.data?.gid == chosen?.gid);
            SetCard(tile?.data);
            if (tile != null)
                picker.DeleteItem(tile);
        };
    }

    protected override void Created()
    {
        base.Created();
        picker.SetHandler(OnCardListItemDragOut, _ => ShowInfo, OnCardListItemDragStart);
        cardStorage.DragOutDetectHandler = tray.WillCardDragOut;
        cardStorage.DragOutHandler += (_, _) => OnCardStorageDragOut();
        cardStorage.StorageUpdateHandler += (_, _) => OnCardStorageUpdate();
    }

    /// <summary>The answer to a card that was dropped on the tray but may not stay; null when it may.</summary>
    protected abstract PageEventHandlerResult? Refuse(DeckItemVO card);

    protected abstract void OnCardStorageUpdate();

    protected override void UpdatePrice() => OnCardStorageUpdate();

    /// <summary>The player has put this card in.</summary>
    protected virtual void OnCardPlaced(DeckItemVO card)
    {
    }

    /// <summary>Changes the slot's card; the one before doesn't return to the grid.</summary>
    protected void SetCard(DeckItemVO? card)
    {
        curCard = null;
        cardStorage.ClearSlots();
        curCard = card;
        cardStorage.AddCard(card);
    }

    /// <summary>Some buttons are tabs as well. While its panel is on show, such a button acts and is gold.</summary>
    protected static void ShowTab(PictureButton button, bool isShown)
    {
        string sprite = isShown ? "button_gold" : "button_violet";
        (button.NormalSprite, button.HoverSprite, button.PressedSprite) = (sprite, sprite + "_hover", sprite + "_pressed");
        button.UpdateImage();
    }

    private PageEventHandlerResult OnCardListItemDragStart(UICardPageItem tile)
    {
        tray.ShowShine(true);
        return default;
    }

    private PageEventHandlerResult OnCardListItemDragOut(UICardPageItem tile)
    {
        tray.ShowShine(false);
        if (tile.GetInnerData() is not { } card || !tray.WillCardDragIn(tile))
            return default;
        if (Refuse(card) is { } refusal)
            return refusal;

        var before = curCard;
        SetCard(card);
        OnCardPlaced(card);
        return before == null
            ? new PageEventHandlerResult(PageEventHandlerResultId.DELETE_CALM)
            : new PageEventHandlerResult(PageEventHandlerResultId.REPLACE, new SimpleEventArgs(before));
    }

    private void OnCardStorageDragOut()
    {
        picker.AddItem(new UICardPageItemVO(curCard));
        curCard = null;
    }
}
