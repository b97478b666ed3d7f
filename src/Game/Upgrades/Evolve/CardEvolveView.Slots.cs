namespace Game.Upgrades.Evolve;

// How cards come into the two slots and leave them.
public partial class CardEvolveView : ICardPageObserver
{
    public StorageLeader BaseCard = null!;

    /// <summary>Holds a copy of the second card without its foil, which isn't passed on.</summary>
    public StorageTable? SacrificeCard;

    /// <summary>Asks for the first card.</summary>
    public ViewObject BaseCardTips = null!;

    /// <summary>In its place while no card has a partner.</summary>
    public ViewObject? NoPairsTips;

    /// <summary>Asks for the second.</summary>
    public ViewObject? SacrificeCardTips;

    private bool hasCandidates = true;

    /// <summary>The page that the first card came from. Its partners fill fewer.</summary>
    private int pageOfFirst;

    /// <summary>The base card. While it lies here it is missing from the player's cards.</summary>
    [NotCopied]
    public DeckItemVO? hero { get; protected set; }

    protected override IEnumerable<DeckItemVO?> Cards => [.. base.Cards, hero];

    protected override IEnumerable<DeckItemVO> Spent => Sacrifice is { } sacrifice ? [sacrifice] : [];

    protected static DeckProxy Deck => CommonProxyProvider.DeckProxy!;

    private StorageItem? SacrificeSlot => SacrificeCard?.GetSlot(0);

    private DeckItemVO? Sacrifice => SacrificeSlot?.data as DeckItemVO;

    private DeckItemVO? ShownBaseCard => hero == null || SacrificeCard == null ? hero : WithoutFoil(hero);

    private bool IsBaseSlotTarget => hero == null || SacrificeCard == null;

    public PageEventHandlerResult OnStartDragInCard(UICardPageItem card)
    {
        tray.ShowShine(true);
        (IsBaseSlotTarget ? BaseCard.GetSlot(0) : SacrificeSlot)?.HighLight();
        return default;
    }

    public PageEventHandlerResult OnCardDragIn(UICardPageItem card)
    {
        tray.ShowShine(false);
        BaseCard.TurnOffHighLight();
        SacrificeCard?.TurnOffHighLight();
        if (card.GetInnerData() is not { } dropped)
            return default;
        if (IsBaseSlotTarget)
        {
            if (tray.WillCardDragIn(card))
                AddBaseCard(dropped);
            return default;
        }

        if (!WillSacrificeDragIn(card))
            return default;
        if (RefusalOf(dropped) is { } refusal)
            return refusal;
        Send(ApplicationFacade.FTE_FINISH_DRAGING);
        return Marked;
    }

    public PageEventHandlerResult OnCardItemClicked(UICardPageItem card) => ShowInfo;

    public PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked) =>
        !bDesiredMarked || WillSacrificeDragIn(item) ? Marked : default;

    public void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked)
    {
        if (!bDesiredMarked)
            DeleteSacrificeCard();
        else if (item.GetInnerData() is { } card)
            SacrificeSlot?.DragIn(WithoutFoil(card), backup: card);
    }

    protected override void Created()
    {
        base.Created();
        picker.SetHandler(this);
        BaseCard.DragOutDetectHandler = tray.WillCardDragOut;
        BaseCard.DragOutHandler += (_, _) => OnBaseCardDragout();
        BaseCard.StorageUpdateHandler += (_, _) => Refresh();
        if (SacrificeCard == null)
            return;
        SacrificeCard.DragOutDetectHandler = tray.WillCardDragOut;
        SacrificeCard.DragOutHandler += (_, args) => picker.CancelSingleItemMarked(Leaving(args)!);
        SacrificeCard.StorageUpdateHandler += (_, _) => Refresh();
    }

    protected override void TakeBack(DeckItemVO card) => DeleteSacrificeCard();

    private static DeckItemVO WithoutFoil(DeckItemVO card)
    {
        var plain = card.Clone();
        plain.HP -= card.foilExtraHP;
        plain.ATK -= card.foilExtraATK;
        (plain.foilExtraHP, plain.foilExtraATK) = (0, 0);
        return plain;
    }

    private void Refresh()
    {
        ShowTips();
        OnStorageUpdate();
    }

    private void ShowTips()
    {
        bool hasNone = NoPairsTips != null && hero == null && !hasCandidates;
        NoPairsTips?.Active = hasNone;
        BaseCardTips.Active = hero == null && !hasNone;
        SacrificeCardTips?.Active = hero != null && Sacrifice == null;
    }

    private bool WillSacrificeDragIn(UICardPageItem tile) => Sacrifice == null && tray.WillCardDragIn(tile);

    private void AddBaseCard(DeckItemVO card)
    {
        pageOfFirst = picker.GetCurPage();
        BaseCard.DragOut();
        hero = card;
        BaseCard.AddCard(card);
        // Partners are counted while the card is still among them.
        var candidates = GetCandidates(card);
        Deck.EvolveDelCard(card);
        Offer(candidates);
        Send(ApplicationFacade.FTE_FINISH_DRAGING);
    }

    private void DeleteSacrificeCard() => SacrificeSlot?.DragOut(bByPlayerAction: false);

    private void OnBaseCardDragout()
    {
        if (hero != null)
            Deck.EvolveAddCard(hero);
        hero = null;
        SacrificeCard?.ClearSlots();
        BaseCard.ClearSlots();
        Offer(GetCandidates(null));
        if (SacrificeCard != null)
            TurnBack();
    }

    private void TurnBack()
    {
        // After the result the grid would be held on the partners' page.
        picker.dragPage.IsHeld = false;
        picker.SetCurrentPage(Math.Min(pageOfFirst, picker.dragPage.MaxPageNum - 1));
    }

    private void Offer(List<DeckItemVO> cards, bool fromStart = false)
    {
        hasCandidates = cards.Count > 0;
        ShowTips();
        picker.SetPageContents(
            cards, fromStart ? 0 : picker.GetCurPage(), fromStart ? UICardPage.ResetRareType.Reset : UICardPage.ResetRareType.ResetAsCache);
    }
}
