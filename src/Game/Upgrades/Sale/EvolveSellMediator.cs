namespace Game.Upgrades.Sale;

/// <summary>The older sale screen, which <see cref="SellCardMediator.useOldSellCard"/> chooses. The side bar's button sells.</summary>
[StartupMediator(38, ApplicationFacade.MODULE_EVOLVE_SELL)]
public sealed class EvolveSellMediator(EvolveSellView view) : GameModuleMediator("evolve_sell_mediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_SELL;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.EVOLVE_SELL_GET_DECK_OK, ApplicationFacade.EVOLVE_AC_SELL, ApplicationFacade.EVOLVE_SELL_REPLY,
        ApplicationFacade.MODULE_ACTION_SORT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.EVOLVE_SELL_GET_DECK_OK:
                view.storage.ClearSlots();
                Push();
                view.setCardList(ProxyManager.GetProxy<DeckProxy>()!.GetCardInList());
                break;
            case ApplicationFacade.EVOLVE_AC_SELL:
                ProxyManager.GetProxy<EvolveProxy>()?.SellCard(view.storage.GetDeckItemGidList());
                break;
            case ApplicationFacade.EVOLVE_SELL_REPLY:
                SellCardMediator.AnnounceSale(view.storage.ClearSlots);
                break;
            case ApplicationFacade.MODULE_ACTION_SORT when isActive:
                view.sortSelector.Toggle();
                break;
        }
    }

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

    private void UpdateSidebar() =>
        SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO("sell", view.storage.GetFilledSlotNum() == 0));
}
