namespace Game.Inventory.Equipment;

/// <summary>The screen that turns pieces into material. Its view is made when it is first opened.</summary>
[StartupMediator(116)]
public sealed class EquipmentResolveMediator() : GameModuleMediator("equipment_resolve_mediator")
{
    private EquipmentResolveView View => (EquipmentResolveView)(ViewComponent ??= EquipmentViews.Make<EquipmentResolveView>("EquipResolve"));

    public override string GetModuleName() => ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE;

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => Enter();

    private ViewObject? FindHinted(string hint) => hint switch
    {
        "fte_hint_materialA" => View.RawMaterialA,
        "fte_hint_materialB" => View.RawMaterialB,
        "fte_hint_resolveButton" => View.bt_resolve.Object,
        _ => null,
    };

    [Hears(ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE)]
    private void Enter() => EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY);

    [Hears(ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY)]
    private void Open()
    {
        View.SetActive(true);
        View.SetContent(EquipmentProxy.Instance.PlayersEquipments);
        if (!isPeek)
            Push();
    }

    [Hears(ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE)]
    private void Resolve(int[] gids) => EquipmentProxy.Instance.RequestResolve(gids);

    [Hears(ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE_REPLY)]
    private void ShowResult(PlayersEquipmentsVO reply)
    {
        if (isActive)
            View.ShowResult(reply);
    }

    [Hears(ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_RESOLVE_RESULT)]
    private void CloseResult()
    {
        if (isActive)
            View.CloseResult();
    }

    [Hears(ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT)]
    private void ToggleSortPanel()
    {
        if (isActive)
            View.CandidatesPages.sortSelector.Toggle();
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtDragged(string hint)
    {
        if (isActive && hint == "fte_hint_equipment_item")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, View.CandidatesPages.FirstSlot);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (isActive && FindHinted(hint) is { } hinted)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, hinted);
    }
}
