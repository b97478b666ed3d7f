namespace Game.Upgrades.Sale;

/// <summary>The older sale screen: a row of slots above a strip of cards.</summary>
[StartupView(7, ApplicationFacade.MODULE_EVOLVE_SELL, Template = "Views/Upgrades/SellClassic")]
[StartupSwitch(typeof(SellCardMediator), nameof(SellCardMediator.useOldSellCard), true)]
public sealed class EvolveSellView : Component
{
    public CardPicker cardPicker = null!;
    public SortSelector sortSelector = null!;
    public StorageTable storage = null!;
    public Label lb_cost = null!;
    public Label l_gold = null!;
    public ViewObject go_highlight_frame = null!;
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void setCardList(List<DeckItemVO> cards)
    {
        cardPicker.UpdateCardList(cards);
        cardPicker.ReSort("star", false, "get", true);
    }

    protected override void Created()
    {
        l_gold.Counts("gold");
        cardPicker.sortSelector = sortSelector;
        cardPicker.dragStartHandler += (_, _) => go_highlight_frame.Active = storage.GetEmptySlot() != null;
        cardPicker.dragDropHandler += (_, drop) => OnDrop((List<object?>)drop.data!);
        storage.DragOutHandler += (_, args) => cardPicker.AddCard(WorkshopView.Leaving(args), true);
        storage.StorageUpdateHandler += (_, _) => OnStorageUpdate();
    }

    private void OnDrop(List<object?> tileAndPlace)
    {
        go_highlight_frame.Active = false;
        if (tileAndPlace is not [CardListItem tile, _] || storage.PutIntoEmptySlot(tile.data) == null)
            return;
        cardPicker.DelCard(tile);
        actionHandler?.handleAction(EvolveConstants.ACTION_CARD_CLICK_TO_SELL, tile.data);
    }

    private void OnStorageUpdate()
    {
        lb_cost.Text = Utils.IntToString(storage.slotList.Sum(slot => (slot.data as DeckItemVO)?.gold ?? 0));
        actionHandler?.handleAction(EvolveConstants.ACTION_UPDATE_SELL_STORAGE);
    }
}
