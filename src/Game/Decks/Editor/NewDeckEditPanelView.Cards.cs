namespace Game.Decks.Editor;

// The grid, and the way of the cards between it and the squad.
public partial class NewDeckEditPanelView
{
    /// <summary>The base ids that are taken; the grid marks their other copies.</summary>
    private readonly HashSet<int> inPartesCards = [];

    /// <summary>The cards that the grid offers.</summary>
    [SetByCode, NotCopied]
    public List<DeckItemVO> DeckItemVOs { get; set; } = [];

    public void SetCardPage(bool keepsPage)
    {
        DeckItemVOs.ForEach(Mark);
        cardPage.SetPageContents(DeckItemVOs, keepsPage ? 1 : 0, UICardPage.ResetRareType.Reset);
    }

    public void SetInPartiesCards(IEnumerable<IEnumerable<DeckItemVO?>> parties)
    {
        inPartesCards.Clear();
        inPartesCards.UnionWith(parties.SelectMany(party => party).OfType<DeckItemVO>().Select(card => card.baseId));
    }

    public bool IsInParty(DeckItemVO card) => inPartesCards.Contains(card.baseId);

    private static PageEventHandlerResult ClickToShowCard(UICardPageItem tile) => new(PageEventHandlerResultId.SHOWINFO);

    private static PageEventHandlerResult Refuse(ECardPageErrorType reason) => new(PageEventHandlerResultId.ERROR, new SimpleEventArgs(reason));

    private PageEventHandlerResult OnCardListItemDragStart(UICardPageItem tile)
    {
        tray.ShowShine(storage.GetEmptySlot() != null);
        return default;
    }

    private PageEventHandlerResult OnCardListItemDragDrop(UICardPageItem tile)
    {
        tray.ShowShine(false);
        if (!tray.WillCardDragIn(tile) || tile.GetInnerData() is not { } card)
            return default;

        var slot = storage.GetAvailableSlot();
        storage.ResetAddSelectedState();
        var before = slot?.data as DeckItemVO;
        if (before?.baseId != card.baseId && Mode.IsDuplicated(card.baseId))
            return Refuse(Decks.EditMode == DeckEditMode.WheelWar ? ECardPageErrorType.CARD_IN_GROUPS : ECardPageErrorType.CARD_DUPLICATED);
        if (slot == null)
            return Refuse(ECardPageErrorType.CARD_FULL);

        DeckItemVOs.Remove(card);
        bool returnsToGrid = before != null && ReturnsToGrid(before);
        if (returnsToGrid)
            DeckItemVOs.Add(before!);
        if (before != null)
            SetTaken(before, false);
        slot.ReplaceData(card);
        DeckLessons.TellOfDrop();
        SetTaken(card, true);
        return returnsToGrid
            ? new PageEventHandlerResult(PageEventHandlerResultId.REPLACE, new SimpleEventArgs(before))
            : new PageEventHandlerResult(PageEventHandlerResultId.DELETE);
    }

    private void DelCardFromStorage(object? sender, SimpleEventArgs args)
    {
        if (args.data is List<object> left && left[1] is DeckItemVO card && TakeBack(card))
            DeckLessons.TellOfDrop();
    }

    /// <returns>Whether it is new in the grid.</returns>
    private bool TakeBack(DeckItemVO card)
    {
        SetTaken(card, false);
        if (!ReturnsToGrid(card))
        {
            cardPage.SetCurrentPage(cardPage.GetCurPage());
            return false;
        }

        DeckItemVOs.Add(card);
        cardPage.AddItem(new UICardPageItemVO(card));
        return true;
    }

    /// <summary>A stored copy is nobody's card. And the combo finder lists cards of the party too, so those are there already.</summary>
    private bool ReturnsToGrid(DeckItemVO card) => card is not MirrorDeckItemVO && !DeckItemVOs.Contains(card);

    private void SetTaken(DeckItemVO card, bool isTaken)
    {
        if (isTaken)
            inPartesCards.Add(card.baseId);
        else
            inPartesCards.Remove(card.baseId);
        Mark(card);
        DeckItemVOs.ForEach(Mark);
    }

    private void Mark(DeckItemVO card) => card.parted = IsInParty(card) ? DeckInPartyState.IN_PARTY : DeckInPartyState.NOT_PARTY;
}
