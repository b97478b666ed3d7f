namespace Game.Inventory.Equipment;

/// <summary>The screen that turns pieces into material. Its view is made when it is first opened.</summary>
[StartupMediator(116)]
public class EquipmentResolveMediator() : GameModuleMediator("equipment_resolve_mediator")
{
    private EquipmentResolveView View => (EquipmentResolveView)(ViewComponent ??= EquipmentViews.Make<EquipmentResolveView>("EquipResolve"));

    public override string GetModuleName() => ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE,
        ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY,
        ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE,
        ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE_REPLY,
        ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT,
        ApplicationFacade.FTE_PING_DRAG_OBJECT,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_RESOLVE_RESULT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE, _):
                EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY);
                break;
            case (ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY, _):
                View.SetActive(true);
                View.SetContent(EquipmentProxy.Instance.PlayersEquipments);
                if (!isPeek)
                    Push();
                break;
            case (ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE, int[] gids):
                EquipmentProxy.Instance.RequestResolve(gids);
                break;
            case (ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE_REPLY, PlayersEquipmentsVO reply) when isActive:
                View.ShowResult(reply);
                break;
            case (ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT, _) when isActive:
                View.CandidatesPages.sortSelector.Toggle();
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, "fte_hint_equipment_item") when isActive:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, View.CandidatesPages.FirstSlot);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string hint) when isActive && FindHinted(hint) is { } hinted:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, hinted);
                break;
            case (ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_RESOLVE_RESULT, _) when isActive:
                View.CloseResult();
                break;
        }
    }

    private ViewObject? FindHinted(string hint) => hint switch
    {
        "fte_hint_materialA" => View.RawMaterialA,
        "fte_hint_materialB" => View.RawMaterialB,
        "fte_hint_resolveButton" => View.bt_resolve.Object,
        _ => null,
    };
}
