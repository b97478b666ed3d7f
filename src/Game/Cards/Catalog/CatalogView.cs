namespace Game.Cards.Catalog;

/// <summary>All cards of the game: those that the player has had in colour, the others grey, and a red point where a reward waits.</summary>
[StartupView(155, ApplicationFacade.MODULE_CATALOG)]
public sealed class CatalogView : CatalogPageView, ICardPageObserver
{
    public UICardPage picker = null!;

    private Dictionary<int, CatalogCard> allCatalogCards = [];

    protected override string Title => "sidebar.menu.catalog";

    protected override EStatusComponentID Count => EStatusComponentID.ESC_Catalog;

    protected override string ClaimButton => ApplicationFacade.CATALOG_REWARD;

    protected override bool HasRewards => MergeProxy.cards?.Exists(card => card is { collect: >= 1, reward: < 1 }) == true;

    /// <summary>Shows the catalog from its first page on.</summary>
    public void SetContent() => Fill(0, UICardPage.ResetRareType.Reset);

    /// <summary>Shows what has changed; page and filters stay.</summary>
    public void UpdateCurrentPage() => Fill(1, UICardPage.ResetRareType.ResetAsCache);

    public bool IsOwnedHandler(int baseId) => allCatalogCards.GetValueOrDefault(baseId) is { collect: > 0 };

    /// <summary>A tap claims the card's reward, or else opens its profile.</summary>
    public PageEventHandlerResult OnCardItemClicked(UICardPageItem card)
    {
        int baseId = card.GetInnerData()!.baseId;
        if (!MergeProxy.CanGetReward(baseId))
            return new PageEventHandlerResult(PageEventHandlerResultId.SHOWINFO);
        var claim = new ReplayCatalogRewardVO { rewardId = [Utils.IntToString(baseId)] };
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.CATALOG_REWARD, claim);
        return default;
    }

    // Cards of the catalog can only be looked at.
    public PageEventHandlerResult OnCardDragIn(UICardPageItem card) => default;

    public PageEventHandlerResult OnStartDragInCard(UICardPageItem card) => default;

    public PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked) => default;

    public void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked)
    {
    }

    protected override void Created()
    {
        picker.SetHandler(this);
        picker.IsOwnedHandler = IsOwnedHandler;
        picker.RefreshTopCallBack = RefreshTopSelectValue;
    }

    private void Fill(int page, UICardPage.ResetRareType filters)
    {
        allCatalogCards = [];
        foreach (var card in MergeProxy.cards ?? [])
            allCatalogCards.TryAdd(card.baseId, card);
        picker.SetPageContents(MergeProxy.AllCardsCatalog.ConvertAll(ToItem), page, filters);
        MarkClaimButton();
    }

    private UICardPageItemVO ToItem(DeckItemVO card)
    {
        var entry = allCatalogCards.GetValueOrDefault(card.baseId);
        card.collected = entry?.collect ?? 0;
        return new UICardPageItemVO(card) { IsGray = card.collected < 1, ShowRedPoint = entry is { collect: >= 1, reward: < 1 } };
    }
}
