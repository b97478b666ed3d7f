namespace Game.Inventory.Equipment;

[StartupMediator(126, ApplicationFacade.MODULE_EQUIPMENT_CLEANUP)]
public class EquipmentCleanUpMediator(EquipmentCleanUpView mCleanUpView) : GameModuleMediator("equipment_clean_up", mCleanUpView)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_CLEANUP;

    public override void OnRegister() => mCleanUpView.mActionHandler = this;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_SHOW, ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_CLOSE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_SHOW:
                Push(needBottom: true);
                mCleanUpView.SetContent(EquipmentProxy.Instance.EquipCleanUpdata);
                break;
            case ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_CLOSE:
                Pop();
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == EquipmentCleanUpView.ACTION_CLOSE)
            Pop(bShowNext: false);
    }
}
