namespace Game.Inventory.Gifts;

[StartupMediator(120, ApplicationFacade.MODULE_REWARD_DETAILS)]
public sealed class RewardDetailsMediator(RewardDetailsView view) : GameModuleMediator("RewardDetailsMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_REWARD_DETAILS;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName != RewardDetailsView.AC_CLOSE)
            return;
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        Pop();
    }

    [Hears(ApplicationFacade.MODULE_REWARD_DETAILS)]
    private void Open(WatchAdInfoVO advert)
    {
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(advert);
    }
}
