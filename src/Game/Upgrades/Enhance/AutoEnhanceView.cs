namespace Game.Upgrades.Enhance;

/// <summary>Where a chain is put together: a card of many stars, and first forms of it.</summary>
public sealed class AutoEnhanceView : Component, ICardPageObserver
{
    public DropArea tray = null!;
    public StorageLeader baseCard = null!;

    /// <summary>The copies.</summary>
    public StorageTable storageLeader = null!;

    public Label lab_tips = null!;
    public PictureButton confirmBtn = null!;

    private UICardPage cardPage = null!;

    /// <summary>With the chain and its golden cards.</summary>
    public event Action<DeckItemVO[], DeckItemVO[]>? OnAutoEnhanceNext;

    private static MergeProxy Merge => ProxyManager.GetProxy<MergeProxy>()!;

    private static List<DeckItemVO> AllCards => Merge.GetHeroCards(bAll: true);

    private int Units => storageLeader.dataCount + (baseCard.GetData() is { } card ? EvolveChain.UnitsOf(card) : 0);

    /// <param name="leave">Called when the player takes the base card out.</param>
    public void Connect(UICardPage picker, Action leave)
    {
        cardPage = picker;
        baseCard.DragOutDetectHandler = storageLeader.DragOutDetectHandler = tray.WillCardDragOut;
        baseCard.DragOutHandler += (_, _) => leave();
        storageLeader.DragOutHandler += (_, args) => SacrificeCardDragOut(WorkshopView.Leaving(args));
        storageLeader.StorageUpdateHandler += (_, _) => Refresh();
    }

    public void Clear()
    {
        baseCard.ClearSlots();
        storageLeader.ClearSlots();
    }

    /// <summary>Takes the first card, or a copy for it.</summary>
    public PageEventHandlerResult SetCard(DeckItemVO card)
    {
        if (baseCard.AddCard(card))
        {
            cardPage.SetPageContents(
                CardUtility.GetEvolveCards(AllCards, card).FindAll(copy => !copy.IsEvolved()), 0, UICardPage.ResetRareType.Reset);
            Refresh();
            return default;
        }

        if (Units >= EvolveChain.MostUnits)
            return default;
        return WorkshopView.RefusalOf(card) ?? (storageLeader.SetStorageContent(card) ? WorkshopView.Marked : default);
    }

    public PageEventHandlerResult OnCardDragIn(UICardPageItem card) => card.IsCutShort ? default : SetCard(card.GetInnerData()!);

    public PageEventHandlerResult OnCardItemClicked(UICardPageItem card) => SetCard(card.GetInnerData()!);

    public PageEventHandlerResult OnStartDragInCard(UICardPageItem card) => default;

    public PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked) => WorkshopView.Marked;

    public void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked)
    {
        if (item.GetInnerData() is not { } card)
            return;
        if (!bDesiredMarked)
            storageLeader.DragOutItem(card);
        else if (card.IsHighPrice())
            WorkshopView.AskToGiveUp("foil.sell.foilTips", () => SacrificeCardDragOut(card));
    }

    private void SacrificeCardDragOut(DeckItemVO? card)
    {
        storageLeader.DragOutItem(card);
        cardPage.CancelSingleItemMarked(card!);
    }

    private void Refresh()
    {
        confirmBtn.isEnabled = storageLeader.dataCount > 0;
        lab_tips.Text = storageLeader.dataCount > 0 && int.IsPow2(Units) ? DataStr.getString("Advanced.Tips.3", int.Log2(Units) + 1) : "";
    }

    private void OnNextButtonClick()
    {
        if (baseCard.GetData() is not { } first)
            return;
        DeckItemVO[] chain = [first, .. storageLeader.SlotContents!.OfType<DeckItemVO>()];
        int needed = EvolveChain.GoldenCardsNeeded(chain);
        DeckItemVO[] golden = [.. CardUtility.FindsCardsByBaseId(AllCards, EvolveChain.GoldenCard).Where(card => card.CanGoUnasked())];
        if (golden.Length < needed)
        {
            ConfirmationExtension.Tell("Advanced.Tips.4", Utils.IntToString(needed));
            return;
        }

        Clear();
        OnAutoEnhanceNext?.Invoke(chain, golden[..needed]);
    }
}
