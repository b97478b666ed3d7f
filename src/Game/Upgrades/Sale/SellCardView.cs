namespace Game.Upgrades.Sale;

/// <summary>Cards are gathered on a table and sold together. Screens that only let the player choose cards derive from it.</summary>
[StartupView(7, ApplicationFacade.MODULE_EVOLVE_SELL_CARD, Template = "Views/Upgrades/Sell")]
[StartupSwitch(typeof(SellCardMediator), nameof(SellCardMediator.useOldSellCard), false)]
public class SellCardView : WorkshopView
{
    public StorageTable storage = null!;
    public Label lb_cost = null!;
    public PictureButton button_sell = null!;

    /// <summary>The player's cards.</summary>
    public DeckStatus? deckStatus;

    /// <summary>Seen while the table is empty.</summary>
    public ViewObject emptyHint = null!;

    /// <summary>The first tap chooses a card too, and doesn't open its profile.</summary>
    protected virtual bool dontShowInfo => false;

    protected virtual bool dontShowHighPriceConfirm => false;

    protected override IEnumerable<DeckItemVO> Spent => storage.SlotContents?.OfType<DeckItemVO>() ?? [];

    public void ResetData() => storage.ClearSlots();

    /// <summary>The fewest stars come first.</summary>
    public void setCardList(List<DeckItemVO> cards)
    {
        picker.SetPageContents(cards, 0, UICardPage.ResetRareType.Reset);
        picker.ReSort("star", desc1: false, toTheFirst: true);
    }

    public void DeleteSoldCards() => picker.RemoveMarkedCards();

    public override Action KeepChoice()
    {
        DeckItemVO[] chosen = [.. Spent];
        return () =>
        {
            foreach (var card in MarkAgain(chosen))
                storage.SetStorageContent(card);
        };
    }

    public virtual void HandleSell() => Send(ApplicationFacade.EVOLVE_AC_SELL);

    /// <summary>What stands beside the button.</summary>
    protected virtual string Total() =>
        storage.IsEmpty() ? "-" : "+" + Utils.IntToString(storage.SlotContents!.OfType<DeckItemVO>().Sum(card => card.gold));

    protected override void Created()
    {
        base.Created();
        deckStatus?.lb_cardNum.CountsCards();
        picker.SetHandler(OnCardListItemDragOut, OnCardListItemClick, OnCardListItemDragStart);
        storage.DragOutDetectHandler = tray.WillCardDragOut;
        storage.DragOutHandler += (_, args) => TakeBack(storage, Leaving(args));
        storage.StorageUpdateHandler += (_, _) => OnStorageUpdate();
    }

    protected override void TakeBack(DeckItemVO card) => TakeBack(storage, card);

    private PageEventHandlerResult OnCardListItemDragStart(UICardPageItem tile)
    {
        tray.ShowShine(storage.HasEmpty());
        return default;
    }

    private PageEventHandlerResult OnCardListItemDragOut(UICardPageItem tile)
    {
        tray.ShowShine(false);
        storage.ResetAddSelectedState();
        return tray.WillCardDragIn(tile) ? Choose(tile.GetInnerData()!) : default;
    }

    private PageEventHandlerResult OnCardListItemClick(UICardPageItem tile) =>
        storage.IsEmpty() && !dontShowInfo ? ShowInfo : Choose(tile.GetInnerData()!);

    private PageEventHandlerResult Choose(DeckItemVO card)
    {
        if (RefusalOf(card) is { } refusal)
            return refusal;
        if (!storage.SetStorageContent(card))
            return Error(ECardPageErrorType.CARD_FULL);
        if (card.IsHighPrice() && !dontShowHighPriceConfirm)
            AskToGiveUp("foil.sell.foilTips", () => TakeBack(card));
        return Marked;
    }

    private void OnStorageUpdate()
    {
        lb_cost.Text = Total();
        button_sell.isEnabled = !storage.IsEmpty();
        emptyHint.Active = storage.IsEmpty();
    }
}
