namespace Game.Shop.Buying;

[StartupMediator(119, ApplicationFacade.MODULE_BUY_TIP)]
public class BuyTipMediator(BuyTipView view) : GameModuleMediator("BuyTipMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BUY_TIP;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_BUY_TIP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name == ApplicationFacade.MODULE_BUY_TIP && !isActive)
            Push(needBottom: true);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == BuyTipView.AC_CLOSE)
            Pop();
    }
}
