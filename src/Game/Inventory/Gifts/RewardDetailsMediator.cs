namespace Game.Inventory.Gifts;

[StartupMediator(120, ApplicationFacade.MODULE_REWARD_DETAILS)]
public class RewardDetailsMediator(RewardDetailsView view) : GameModuleMediator("RewardDetailsMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_REWARD_DETAILS;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_REWARD_DETAILS];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_REWARD_DETAILS, Body: WatchAdInfoVO advert })
            return;
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(advert);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName != RewardDetailsView.AC_CLOSE)
            return;
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        Pop();
    }
}
