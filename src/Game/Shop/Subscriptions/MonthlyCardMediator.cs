namespace Game.Shop.Subscriptions;

[StartupMediator(117, ApplicationFacade.MODULE_MONTHLY_CARD)]
public sealed class MonthlyCardMediator(MonthlyCardView view) : GameModuleMediator("MonthlyCardMediator", view)
{
    private const string ShopRow = "BuyGems_200";

    public override string GetModuleName() => ApplicationFacade.MODULE_MONTHLY_CARD;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_MONTHLY_CARD, ApplicationFacade.GAME_TICK, ApplicationFacade.MonthCard_Colloect_Finish];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name == ApplicationFacade.MODULE_MONTHLY_CARD && !isActive)
            Push(needBottom: true);
        if (isActive && inforProxy is { } player)
            view.SetContent(player);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case MonthlyCardView.ACTION_CLOSE:
                Pop(bShowNext: false);
                break;
            case MonthlyCardView.ACTION_COLLECT:
                inforProxy?.CollectGemsByMonthVIP();
                break;
            case MonthlyCardView.ACTION_BUY_MORE:
                PaymentProxy.OpenShopAt(ShopRow);
                break;
        }
    }
}
