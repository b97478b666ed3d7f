namespace Game.Inventory.Equipment;

[StartupMediator(115, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE)]
public sealed class EquipmentUpgradeMediator(EquipmentUpgradeView view) : GameModuleMediator("equipment_upgrade_mediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_UPGRADE;

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName is ApplicationFacade.MODULE_CLASS_VIEW or ApplicationFacade.MODULE_GACHA)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE);
    }

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => Enter();

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE)]
    private void Enter() => EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY);

    /// <param name="reply">What an upgrade has changed; anything else means that the pieces were loaded.</param>
    [Hears(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY)]
    private void Show(object? reply)
    {
        if (!isActive)
            Push();
        if (reply is EquipmentUpgradeVO upgrade)
            view.SetContent(upgrade);
        else
            view.SetContent(EquipmentProxy.Instance.PlayersEquipments);
    }

    [Hears(ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT)]
    private void ToggleSortPanel()
    {
        if (isActive)
            view.pages.sortSelector.Toggle();
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtDragged(string hint)
    {
        if (isActive && FindDragged(hint) is { } dragged)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, dragged);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (isActive && hint == "fte_hint_upgradeButton")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.upgradeBtn.Object);
    }

    private ViewObject? FindDragged(string hint) => hint switch
    {
        "fte_hint_equipment_item" => view.pages.FirstSlot,
        "fte_hint_equipment_progressA" => view.commonProgress.sliProgress.Object,
        "fte_hint_equipment_progressB" => view.rareProgress.sliProgress.Object,
        _ => null,
    };
}
