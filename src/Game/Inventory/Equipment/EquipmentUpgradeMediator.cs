namespace Game.Inventory.Equipment;

[StartupMediator(115, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE)]
public class EquipmentUpgradeMediator(EquipmentUpgradeView view) : GameModuleMediator("equipment_upgrade_mediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_UPGRADE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_EQUIPMENT_UPGRADE,
        ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY,
        ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT,
        ApplicationFacade.FTE_PING_DRAG_OBJECT,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_EQUIPMENT_UPGRADE, _):
                EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY);
                break;
            case (ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY, var body):
                if (!isActive)
                    Push();
                if (body is EquipmentUpgradeVO reply)
                    view.SetContent(reply);
                else
                    view.SetContent(EquipmentProxy.Instance.PlayersEquipments);
                break;
            case (ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT, _) when isActive:
                view.pages.sortSelector.Toggle();
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string hint) when isActive && FindDragged(hint) is { } dragged:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, dragged);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_upgradeButton") when isActive:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.upgradeBtn.Object);
                break;
        }
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName is ApplicationFacade.MODULE_CLASS_VIEW or ApplicationFacade.MODULE_GACHA)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE);
    }

    private ViewObject? FindDragged(string hint) => hint switch
    {
        "fte_hint_equipment_item" => view.pages.FirstSlot,
        "fte_hint_equipment_progressA" => view.commonProgress.sliProgress.Object,
        "fte_hint_equipment_progressB" => view.rareProgress.sliProgress.Object,
        _ => null,
    };
}
