namespace Game.Shop.Subscriptions;

/// <summary>Opens a subscription chest of the backpack, and leads back there.</summary>
[StartupMediator(92, ApplicationFacade.MODULE_SUBSCRIPTION_REWARD)]
public sealed class SubscriptionRewardMediator(SubscriptionRewardView view) : ModuleMediator("SubscriptionRewardMediator", view)
{
    private SubscriptionRewardVO? data;

    public override string GetModuleName() => ApplicationFacade.MODULE_SUBSCRIPTION_REWARD;

    public override void OnRegister()
    {
        base.OnRegister();
        view.closeCallback = Close;
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        if (data != null)
            view.SetContent(data);
    }

    [Hears(ApplicationFacade.SHOW_MODULE_SUBSCRIPTION_REWARD)]
    private void Load(string? chest) => ProxyManager.GetProxy<SubscriptionRewardProxy>()?.getRewardItems(chest);

    [Hears(ApplicationFacade.SUBSCRIPTION_REWARD_DATA_READY)]
    private void Open(SubscriptionRewardVO? reward)
    {
        data = reward;
        SendNotification(ApplicationFacade.GLOBAL_INVENTORY_CLOSE_CURRENT_RED_ALERT);
        Push();
    }

    private void Close()
    {
        if (data is { showBuy: true })
            OfferAnother(data.itemId);
        if (data is { daysLeft: 0 })
            SendNotification(ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE, new ItemUsedResponseVO { success = true });
        Pop();
        SendNotification(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
    }

    private void OfferAnother(int itemId) => new ConfirmationVO(
        DataStr.getString("mysteryBox.quickBuy.desc", Names.OfItem(itemId)), DataStr.getString("mysteryBox.quickBuy.title"),
        ConfirmationVO.BUTTON_OK_CANCEL,
        yes =>
        {
            if (yes)
                SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(itemId));
        }).ShowConfirmView();
}
