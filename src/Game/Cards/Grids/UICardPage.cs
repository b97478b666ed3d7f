namespace Game.Cards.Grids;

/// <summary>
/// The card grid behind every screen that lets the player pick cards. The screen hands it a list and answers the events of
/// the tiles; each answer says what becomes of the card. Without a filter, sorting reorders the screen's own list.
/// </summary>
public sealed partial class UICardPage : CardPages<UICardPageItemVO, UICardPageItem, UICardPageItemCollect>
{
    /// <summary>A mark can be set on tiles at all.</summary>
    public bool isShowMarkButton;

    /// <summary>A tile's check box sets its mark.</summary>
    public bool enableClickAndDrag;

    /// <summary>The mark is as large as its tile, so a tap on a marked tile asks to take it off.</summary>
    public bool tapUnmarks;

    // Kept for screens.
    public bool descSort = true;
    public bool alwaysSortByCustom;
    public bool needResortOnEnable;

    /// <summary>The tile under the finger.</summary>
    [SetByCode, NotCopied] public UICardPageItem? CurDraggingItem;

    /// <summary>The item whose check box is checked.</summary>
    [SetByCode, NotCopied] public UICardPageItemVO? currentFocusPageItem;

    public DropHandler? dropHandler;
    public ClickHandler? clickHandler;
    public DragStartHandler? dragStartHandler;
    public MarkCardHandler? markCardHandler;
    public MarkCardNotification? markCardNatification;

    [Copied] private bool canDragX = true;
    [Copied] private bool canDragY;
    [Copied] private bool isShowPartySymbol = true;

    /// <summary>A tile was dragged out sideways and dropped.</summary>
    public delegate PageEventHandlerResult DropHandler(UICardPageItem item);

    public delegate PageEventHandlerResult ClickHandler(UICardPageItem item);

    public delegate PageEventHandlerResult DragStartHandler(UICardPageItem item);

    /// <summary>Whether the tile may take this mark; only <see cref="PageEventHandlerResultId.MARK"/> allows it.</summary>
    public delegate PageEventHandlerResult MarkCardHandler(UICardPageItem item, bool isMarked);

    public delegate void MarkCardNotification(UICardPageItem item, bool isMarked);

    /// <summary>How a new list meets the filters: shown as it is, without filters, or through those that are set.</summary>
    public enum ResetRareType
    {
        DontReset = 0,
        Reset = 1,
        ResetAsCache = 2,
    }

    /// <summary>Whether cards can be dragged out sideways.</summary>
    [NotCopied]
    public bool CanDragX
    {
        get => canDragX;
        set => canDragX = value;
    }

    /// <summary>Whether a light flick up or down turns the page. Setting it also allows or forbids swiping pages at all.</summary>
    [NotCopied]
    public bool CanDragY
    {
        get => canDragY;
        set
        {
            canDragY = value;
            SetDragPageEnable(value);
        }
    }

    public void SetHandler(DropHandler? dropEvent, ClickHandler? clickEvent, DragStartHandler? dragStartEvent,
        MarkCardHandler? markCardEvent = null, MarkCardNotification? notificationMarkEvent = null)
    {
        dropHandler = dropEvent;
        clickHandler = clickEvent;
        dragStartHandler = dragStartEvent;
        markCardHandler = markCardEvent;
        markCardNatification = notificationMarkEvent;
    }

    public void SetHandler(ICardPageObserver observer) => SetHandler(
        observer.OnCardDragIn, observer.OnCardItemClicked, observer.OnStartDragInCard,
        observer.OnCardItemMarkedInquire, observer.OnCardItemMarkedNotification);

    /// <param name="page">0 turns to the first page, anything else stays on the one on show, unless the filters are reset.</param>
    public void SetPageContents(List<UICardPageItemVO>? data, int page, ResetRareType resetRare = ResetRareType.DontReset)
    {
        if (data == null)
            return;
        itemsVo = curItemsVo = data;
        if (resetRare == ResetRareType.Reset)
        {
            mProp1 = null;
            mDesc1 = true;
            ForgetFilters();
        }

        if (resetRare != ResetRareType.DontReset)
            ApplyFilters();
        ShowList(fromStart: page == 0 || resetRare == ResetRareType.Reset);
        sortSelector?.ForgetOrder();
    }

    public void SetPageContents(List<DeckItemVO>? data, int page, ResetRareType resetRare = ResetRareType.DontReset) =>
        SetPageContents(data?.ConvertAll(card => new UICardPageItemVO(card)), page, resetRare);

    /// <param name="clearData">Forgets the cards and the filters too; without it the next filling brings the cards back.</param>
    public void ClearPageContent(bool clearData)
    {
        if (clearData)
        {
            itemsVo = curItemsVo = null;
            ForgetFilters();
            SetCurrentPage(0);
        }

        ClearTiles();
    }

    /// <summary>Whether tiles show that a card is in a party.</summary>
    public void SetPartySymbolActive(bool needActive)
    {
        isShowPartySymbol = needActive;
        ForEachTile(tile => tile.setEnablePartySymbol(needActive));
    }

    public void SetDragPageEnable(bool setEnable)
    {
        if (dragPage.IsAlive())
            dragPage.On = setEnable;
    }

    public bool IsFirstPage() => GetCurPage() == 0;

    /// <summary>The tile that shows the card with this id on one of the pages around.</summary>
    public ViewObject? FindItemById(int cardId) =>
        itemCollects.Select(page => page?.GetItemById(cardId)).FirstOrDefault(tile => tile != null)?.Object;

    /// <summary>
    /// Turns to the page that has the card with this id and gives its tile; none while the tile is still to be filled.
    /// </summary>
    public ViewObject? FindSlotObject(int slotId)
    {
        int index = curItemsVo?.FindIndex(item => item.data?.id == slotId) ?? -1;
        if (index < 0)
            return null;
        SetCurrentPage(index / perPageItemCount);
        return FindItemById(slotId);
    }

    /// <summary>The same for one of several cards with the same id.</summary>
    public ViewObject? PingItemFromAll(DeckItemVO card)
    {
        int index = curItemsVo?.FindIndex(item => item.data == card) ?? -1;
        if (index < 0)
            return null;
        SetCurrentPage(index / perPageItemCount);
        return itemCollects.Select(page => page?.GetItemByGid(card.gid)).FirstOrDefault(tile => tile != null)?.Object;
    }

    /// <summary>The first tile of all, for the tutorial to point at; none while another page is on show.</summary>
    public ViewObject? PingFirstItem() => IsFirstPage() ? currentCollect?.GetItemByIndex(0)?.Object : null;

    public static string GetErrorStr(ECardPageErrorType errkey) => errkey switch
    {
        ECardPageErrorType.CARD_DUPLICATED => DataStr.getString("deck.editTip.duplicated"),
        ECardPageErrorType.CARD_FULL => DataStr.getString("deck.editTip.full"),
        ECardPageErrorType.CARD_IN_PARTY => DataStr.getString("card.status.inParty"),
        ECardPageErrorType.CARD_LOCKED => DataStr.getString("card.status.wasLocked"),
        ECardPageErrorType.CARD_IN_GROUPS => DataStr.getString("ga.wheelwar.error.duplicated"),
        _ => "",
    };

    /// <summary>The cards in the player's catalog, of those that the filters leave.</summary>
    public override void RefreshTopSelectValue()
    {
        if (RefreshTopCallBack != null && curItemsVo != null)
            RefreshTopSelectValue(curItemsVo.Count(item => item.data?.collected > 0), curItemsVo.Count, IsFiltered);
    }

    protected override void Renew(UICardPageItem tile)
    {
        if (tile.GetInnerData() is { } shown)
            tile.SetContent(curItemsVo?.Find(item => item.data == shown), needSetCard: false);
    }

    protected override void Bind(UICardPageItem tile)
    {
        tile.cardPage = this;
        tile.setEnablePartySymbol(isShowPartySymbol);
    }
}
