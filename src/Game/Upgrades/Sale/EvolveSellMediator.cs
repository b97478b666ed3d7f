namespace Game.Upgrades.Sale;

/// <summary>The older sale screen, which <see cref="SellCardMediator.useOldSellCard"/> chooses. The side bar's button sells.</summary>
[StartupMediator(38, ApplicationFacade.MODULE_EVOLVE_SELL)]
public sealed class EvolveSellMediator(EvolveSellView view) : GameModuleMediator("evolve_sell_mediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_SELL;

    public override void OnRegister() => view.actionHandler = this;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        UpdateSidebar();
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == EvolveConstants.ACTION_UPDATE_SELL_STORAGE && isActive)
            UpdateSidebar();
    }

    [Hears(ApplicationFacade.EVOLVE_SELL_GET_DECK_OK)]
    private void Open()
    {
        view.storage.ClearSlots();
        Push();
        view.setCardList(CommonProxyProvider.DeckProxy!.GetCardInList());
    }

    [Hears(ApplicationFacade.EVOLVE_AC_SELL)]
    private void Sell() => ProxyManager.GetProxy<EvolveProxy>()?.SellCard(view.storage.GetDeckItemGidList());

    [Hears(ApplicationFacade.EVOLVE_SELL_REPLY)]
    private void TellOfSale() => SellCardMediator.AnnounceSale(view.storage.ClearSlots);

    [Hears(ApplicationFacade.MODULE_ACTION_SORT)]
    private void ToggleSorting()
    {
        if (isActive)
            view.sortSelector.Toggle();
    }

    private void UpdateSidebar() =>
        SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO("sell", view.storage.GetFilledSlotNum() == 0));
}
