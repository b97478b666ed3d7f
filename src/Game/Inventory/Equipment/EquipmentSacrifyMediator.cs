namespace Game.Inventory.Equipment;

[StartupMediator(125, ApplicationFacade.MODULE_EQUIPMENT_SACRIFY)]
public class EquipmentSacrifyMediator(EquipmentSacrifyView view) : GameModuleMediator("EquipmentSacrify", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_SACRIFY;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_EQUIPMENT_SACRIFY, ApplicationFacade.MODULE_EQUIPMENT_SACRIFY_MANUAL_CLOSE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_EQUIPMENT_SACRIFY:
                if (!isActive)
                    Push(needBottom: true);
                view.SetContent(EquipmentProxy.Instance.EquipSacrifydata, EquipmentProxy.Instance.EquipNextSacrifydata);
                break;
            case ApplicationFacade.MODULE_EQUIPMENT_SACRIFY_MANUAL_CLOSE when isActive:
                Pop(notification.Body is true);
                break;
        }
    }
}
