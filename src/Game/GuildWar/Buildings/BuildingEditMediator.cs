namespace Game.GuildWar.Buildings;

/// <summary>Lets the leader relieve defenders of their posts.</summary>
[StartupMediator(131, ApplicationFacade.MODULE_BUILDING_EDIT)]
public class BuildingEditMediator(BuildingEditView view) : GameModuleMediator(nameof(BuildingEditMediator), view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BUILDING_EDIT;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_BUILDING_MANAGER, ApplicationFacade.MODULE_BUILDING_EDIT, ApplicationFacade.MODULE_BUILDING_EDIT_REMOVE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_BUILDING_MANAGER, _):
                NewGvGProxy.Instance?.RequestDefenders();
                break;
            case (ApplicationFacade.MODULE_BUILDING_EDIT, GvGBuildingEditVO reply):
                // Shown first, since hidden rows would fetch no class badges.
                if (!isActive)
                    Push(needBottom: true);
                view.SetContent(reply);
                break;
            case (ApplicationFacade.MODULE_BUILDING_EDIT_REMOVE, GvGBuildingRemoveDefenderVO reply):
                view.RemoveItem(reply);
                break;
        }
    }

    /// <summary>A defender can give up their post themselves.</summary>
    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain() => NewGvGProxy.Instance?.RequestDefenders();

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == BuildingEditView.ACTION_CLOSE)
            Pop();
    }
}
