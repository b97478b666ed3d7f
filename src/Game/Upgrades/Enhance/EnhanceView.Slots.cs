namespace Game.Upgrades.Enhance;

// How the base card and the feeders come and go.
public partial class EnhanceView : ICardPageObserver
{
    public const int MaxSacrificesCount = 30;

    public StorageLeader BaseCard = null!;
    public StorageTable SacrificesList = null!;

    public PageEventHandlerResult OnStartDragInCard(UICardPageItem card)
    {
        tray.ShowShine(true);
        return default;
    }

    public PageEventHandlerResult OnCardDragIn(UICardPageItem card)
    {
        tray.ShowShine(false);
        if (cannotDrag || card.GetInnerData() is not { } dropped)
            return default;
        if (hero != null)
            return !AutoEnhanceDragInFilter(dropped) && WillSacrificeCardDragIn(card) ? RefCheckCardLegal(dropped) : default;
        PlaceBaseCard(dropped);
        return default;
    }

    public PageEventHandlerResult OnCardItemClicked(UICardPageItem card)
    {
        if (hero == null)
            return ShowInfo;
        if (cannotDrag || card.GetInnerData() is not { } tapped || AutoEnhanceDragInFilter(tapped))
            return default;
        if (RefusalOf(tapped) == null)
            tray.ForceNextDrop();
        return RefCheckCardLegal(tapped);
    }

    public PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked) =>
        !bDesiredMarked || WillSacrificeCardDragIn(item) ? Marked : default;

    public void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked)
    {
        if (item.GetInnerData() is not { } card)
            return;
        if (!bDesiredMarked)
        {
            TakeBack(card);
            return;
        }

        SacrificesList.SetStorageContent(card);
        if (card.IsHighPrice())
            AskToGiveUp("foil.enhance.foilTips", () => TakeBack(card));
    }

    /// <summary>Makes one of the cards on offer the base card of an empty screen.</summary>
    public void PlaceBaseCard(DeckItemVO card)
    {
        SetBaseCard(card);
        Merge.DelCard(card.gid);
        SetCardList();
        Send(ApplicationFacade.FTE_FINISH_DRAGING);
    }

    protected override void Created()
    {
        base.Created();
        BaseCard.DragOutDetectHandler = SacrificesList.DragOutDetectHandler = tray.WillCardDragOut;
        BaseCard.DragOutHandler += (_, _) => OnBaseCardDragout();
        SacrificesList.DragOutHandler += (_, args) => TakeBack(SacrificesList, Leaving(args));
        BaseCard.StorageUpdateHandler += (_, _) => OnStorageUpdate();
        SacrificesList.StorageUpdateHandler += (_, _) => OnStorageUpdate();
        enhanceViewController.Connect(this);
        // VIP time lets feeders count for more.
        Follow(static () => PlayerInfoProxy.Instance?.GetVipLevel() ?? 0, _ => OnStorageUpdate());
    }

    /// <summary>
    /// The card that is to grow must be able to; material is at its highest level from the start. What feeds it must be free to go.
    /// </summary>
    protected override bool IsFitForLesson(DeckItemVO card) => hero == null ? card.level < card.maxLevel : RefusalOf(card) == null;

    /// <summary>The first card as the one that is to grow, the last one to feed it.</summary>
    protected override DeckItemVO? ChooseStandIn(DeckItemVO[] fit) => hero == null ? fit.FirstOrDefault() : fit.LastOrDefault();

    protected override void TakeBack(DeckItemVO card) => TakeBack(OpenTable, card);

    private static PageEventHandlerResult RefCheckCardLegal(DeckItemVO card)
    {
        if (RefusalOf(card) is { } refusal)
            return refusal;
        Send(ApplicationFacade.FTE_FINISH_DRAGING);
        return Marked;
    }

    private bool WillSacrificeCardDragIn(UICardPageItem tile) => tray.WillCardDragIn(tile) && SacrificesList.HasEmpty();

    private void SetBaseCard(DeckItemVO card)
    {
        showMaxLevelTip = true;
        hero = card;
        BaseCard.AddCard(card);
    }

    private void OnBaseCardDragout()
    {
        // Of a card of the automatic chain there is only a preview.
        if (hero != null && !isAutoEvolve)
            Merge.AddCard(hero);
        Clear();
        SetContent();
    }
}
