namespace Game.Cards.Grids;

/// <summary>A strip of the player's cards, out of which cards can be dragged upwards.</summary>
public sealed class CardPicker : Component
{
    private const string Stars = "star";
    private const string Newest = "get";

    /// <summary>How many cards the player has.</summary>
    public Label? lb_cardNum;

    public UICardGrid grid = null!;
    public SortSelector? sortSelector;
    public DeckTip? deckTip;
    public CardListItem cardListItemPrefab = null!;

    private string? mProp1;
    private string? mProp2;
    private bool mDesc1 = true;
    private bool mDesc2 = true;

    /// <summary>A card is being dragged out; with its <see cref="CardListItem"/>.</summary>
    public event EventHandler<SimpleEventArgs>? dragStartHandler;

    /// <summary>It was dropped; with a list of the tile and the view object under the finger, or null.</summary>
    public event EventHandler<SimpleEventArgs>? dragDropHandler;

    /// <summary>Shows these cards in their order, from the first on.</summary>
    public void UpdateCardList(List<DeckItemVO>? cardList)
    {
        Clear();
        cardList?.ForEach(card => AddCard(card, false));
    }

    /// <param name="bSorting">Puts the card at its place in the order.</param>
    public CardListItem? AddCard(DeckItemVO? vo, bool bSorting)
    {
        if (vo == null)
            return null;
        var tile = cardListItemPrefab.Copy(grid.Object);
        tile.SetContent(vo);
        grid.AddItem(tile.Object);
        if (bSorting)
            ReSort(mProp1, mDesc1, mProp2, mDesc2);
        return tile;
    }

    public void DelCard(CardListItem view) => grid.RemoveItem(view.Object);

    public void Clear()
    {
        FocusOnIndex(0);
        grid.Clear();
    }

    /// <summary>Sorts by two fields of the cards, by default the most stars and then the newest first.</summary>
    public void ReSort(string? prop1, bool desc1, string? prop2, bool desc2)
    {
        mProp1 = string.IsNullOrEmpty(prop1) ? Stars : prop1;
        mProp2 = string.IsNullOrEmpty(prop2) ? Newest : prop2;
        mDesc1 = desc1;
        mDesc2 = desc2;
        SortingCard.TwiceSort(grid.elements, mProp1, mDesc1, mProp2, mDesc2);
        grid.repositionNow = true;
    }

    public void FocusOnIndex(int idx) => grid.FocusOnIndex(idx);

    public void FocusOn(ViewObject go) => FocusOnIndex(grid.FindIndex(go));

    /// <summary>Brings the card with this id to the front, where it can only be dragged out, for the tutorial to point at.</summary>
    public ViewObject? PingItem(int cardID)
    {
        var tile = grid.elements.Select(item => item.Get<CardListItem>()).FirstOrDefault(item => item?.data?.id == cardID);
        if (tile == null)
            return null;
        FocusOn(tile.Object);
        tile.CanScroll = false;
        return tile.Object;
    }

    public void ShowTip(string? tip) => deckTip?.ShowTip(tip);

    public void OnCardClick(CardListItem obj)
    {
        if (obj.data != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, obj.data);
    }

    public void OnCardDragStart(CardListItem card) => dragStartHandler?.Invoke(this, new SimpleEventArgs(card));

    /// <param name="card">None when the drag was cut short, and the card went back.</param>
    public void OnCardDragDrop(CardListItem? card) =>
        dragDropHandler?.Invoke(this, new SimpleEventArgs(new List<object?> { card, Pointer.LastHit }));

    protected override void Created() =>
        lb_cardNum?.Follow(PlayerInfoProxy.GetPlayerInfo, player => lb_cardNum.Text = player == null ? "" : $"{player.curCard}/{player.maxCard}");

    protected override void FirstShown()
    {
        grid.focusingHandler += static (_, _) => SoundHelper.PlaySFX(SoundName.ON_CARD_ACTIVE);
        if (sortSelector != null)
            sortSelector.optionSlectedHandler += OnSortCards;
    }

    protected override void Disabled() => deckTip?.Reset();

    private void OnSortCards(object? sender, SimpleEventArgs args)
    {
        if (args.data is not SortOptionCfg key)
            return;
        ReSort(key.prop, key.isDesc, Newest, true);
        FocusOnIndex(0);
    }
}
