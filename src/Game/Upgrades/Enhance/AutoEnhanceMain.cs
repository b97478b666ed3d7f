namespace Game.Upgrades.Enhance;

/// <summary>The enhance screen's first state: where the first card is dropped decides between feeding it and a whole chain.</summary>
public sealed class AutoEnhanceMain : Component, ICardPageObserver
{
    public ViewObject viewSelector = null!;
    public ViewObject GO_baseEnhanceView = null!;
    public AutoEnhanceView autoEnhanceView = null!;
    public DropArea baseEnhanceZone = null!;
    public DropArea autoEnhanceZone = null!;
    public TotalListView totalListView = null!;

    private EnhanceView enhanceView = null!;

    public enum ViewStatus
    {
        None = 0,
        Base = 1,
        Auto = 2,
    }

    [NotCopied]
    public ViewStatus curView { get; private set; }

    private static MergeProxy Merge => ProxyManager.GetProxy<MergeProxy>()!;

    private UICardPage cardPage => enhanceView.picker;

    public void Connect(EnhanceView screen)
    {
        enhanceView = screen;
        screen.OnAutoEvolveClick += AutoEvolveFinishedHandler;
        autoEnhanceView.Connect(cardPage, () => ShowView(ViewStatus.None));
        autoEnhanceView.OnAutoEnhanceNext += AutoEvolveHandler;
    }

    /// <summary>Shows one of the three states, which answers the grid from then on.</summary>
    public void ShowView(ViewStatus status)
    {
        curView = status;
        viewSelector.Active = status == ViewStatus.None;
        GO_baseEnhanceView.Active = status == ViewStatus.Base;
        autoEnhanceView.SetActive(status == ViewStatus.Auto);
        cardPage.SetHandler(status switch { ViewStatus.Base => enhanceView, ViewStatus.Auto => autoEnhanceView, _ => this });
        if (status != ViewStatus.None)
            return;
        totalListView.SetActive(false);
        autoEnhanceView.Clear();
        cardPage.SetPageContents(Merge.GetHeroCards(bAll: true), 0, UICardPage.ResetRareType.Reset);
    }

    public PageEventHandlerResult OnCardDragIn(UICardPageItem card)
    {
        var zone = ViewSelected(card);
        if (zone == ViewStatus.None)
            return default;
        if (zone == ViewStatus.Auto && !CanBeginChain(card.GetInnerData()))
        {
            ShowView(ViewStatus.None);
            return default;
        }

        ShowView(zone);
        return zone == ViewStatus.Base ? enhanceView.OnCardDragIn(card) : autoEnhanceView.OnCardDragIn(card);
    }

    public PageEventHandlerResult OnStartDragInCard(UICardPageItem card) => default;

    public PageEventHandlerResult OnCardItemClicked(UICardPageItem card) => enhanceView.OnCardItemClicked(card);

    public PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked) => default;

    public void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked)
    {
    }

    protected override void Frame()
    {
        if (curView != ViewStatus.None)
            return;
        var zone = Pointer.Carried.IsAlive() && cardPage.CurDraggingItem is { } tile ? ViewSelected(tile) : ViewStatus.None;
        baseEnhanceZone.ShowShine(zone == ViewStatus.Base);
        autoEnhanceZone.ShowShine(zone == ViewStatus.Auto);
    }

    private static bool CanBeginChain(DeckItemVO? card)
    {
        if (Merge.DisableAutoEnhance)
            ConfirmationExtension.Tell("error.10878");
        return !Merge.DisableAutoEnhance && card is { canEvolve: true } && card.IsHighRare();
    }

    private static int[] GidsOf(DeckItemVO[] cards) => Array.ConvertAll(cards, card => card.gid);

    private ViewStatus ViewSelected(UICardPageItem tile) =>
        tile.IsIntersects(baseEnhanceZone.area.WorldBox) ? ViewStatus.Base
        : tile.IsIntersects(autoEnhanceZone.area.WorldBox) ? ViewStatus.Auto
        : ViewStatus.None;

    private void AutoEvolveHandler(DeckItemVO[] chain, DeckItemVO[] bonusCards)
    {
        ShowView(ViewStatus.Base);
        enhanceView.AutoEvolveCards(chain, bonusCards);
    }

    private void AutoEvolveFinishedHandler(DeckItemVO[] chain, DeckItemVO[] bonusCards, DeckItemVO[] feeders)
    {
        totalListView.SetContent(EvolveChain.SortSacrifices([.. bonusCards, .. feeders]));
        totalListView.ConfirmHandler = () =>
        {
            totalListView.CloseView();
            Merge.MultiEvolve(GidsOf(chain), GidsOf(feeders), GidsOf(bonusCards));
        };
    }
}
