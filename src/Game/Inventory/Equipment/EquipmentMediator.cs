namespace Game.Inventory.Equipment;

/// <summary>The equipment screen. What is fitted there is saved on the way out, whichever way that is.</summary>
[StartupMediator(114, ApplicationFacade.MODULE_EQUIPMENT)]
public sealed class EquipmentMediator(EquipmentFitView view) : GameModuleMediator("equipment_mediator", view)
{
    /// <summary>What a lesson calls it.</summary>
    private const string FirstPiece = "fte_hint_equipment_item";

    /// <summary>Modules that may change the class or the pieces.</summary>
    private static readonly HashSet<string> Workshops =
    [
        ApplicationFacade.MODULE_CLASS_VIEW,
        ApplicationFacade.MODULE_SWITCH_CLASS,
        ApplicationFacade.MODULE_EQUIPMENT_SACRIFY,
        ApplicationFacade.MODULE_EQUIPMENT_CLEANUP,
        ApplicationFacade.MODULE_EQUIPMENT_UPGRADE,
        ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE,
    ];

    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        PlayerSettingsProxy.IsEquipmentModeEntered = true;
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_equipment");
    }

    /// <summary>What covers the screen may lead home, as the gem shop does.</summary>
    public override void OnModuleSwitchedOut() => EquipmentProxy.Instance.KeepFitted();

    public override void OnModuleReturned(string lastModuleName)
    {
        if (Workshops.Contains(lastModuleName))
            EquipmentProxy.Instance.RequestPlayersEquipments();
    }

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => EquipmentProxy.Instance.RequestPlayersEquipments();

    [Hears(ApplicationFacade.MODULE_EQUIPMENT)]
    private void Enter()
    {
        int unlockLevel = gdsProxy.gdsVO!.ParseFuncUnlockLv("equip");
        if (PlayerInfoProxy.GetPlayerInfo()!.level < unlockLevel)
        {
            ConfirmationExtension.Tell("featurelock.equipment", Utils.IntToString(unlockLevel));
            return;
        }

        EquipmentProxy.Instance.RequestPlayersEquipments();
    }

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_FIT)]
    private void Show()
    {
        if (!isActive)
            Push();
        view.SetContent(EquipmentProxy.Instance.PlayersEquipments);
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepWork()
    {
        if (isActive)
            EquipmentProxy.Instance.KeepFitted();
    }

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_FROM_FIT)]
    private void LeaveForUpgrade() => SaveThen(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY);

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_RESOLVE_FROM_FIT)]
    private void LeaveForResolve() => SaveThen(ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY);

    [Hears(ApplicationFacade.MODULE_CLASS_FROM_EQUIPMENT_FIT)]
    private void LeaveForClass() => SaveThen(ApplicationFacade.MENU_OPTION_SWITCH_CLASS_WITH_NOTIFY);

    [Hears(ApplicationFacade.MODULE_GACHA_IN_EQUIP)]
    private void LeaveForSummons() => SaveThen(ApplicationFacade.MODULE_GACHA);

    [Hears(ApplicationFacade.MODULE_HOME_FROM_EQUIPMENT_FIT)]
    private void LeaveForHome() => SaveThen(ApplicationFacade.MENU_OPTION_UPGRADE_BACK);

    [Hears(ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT)]
    private void ToggleSortPanel()
    {
        if (isActive)
            view.pages.sortSelector.Toggle();
    }

    [Hears(ApplicationFacade.MENU_OPTION_EQUIPMENT_HELP)]
    private void Explain() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.EQUIPMENT);

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (!isActive)
            return;
        if (hint == FirstPiece)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.pages.FirstSlot);
        else if (hint == "fte_hint_fit_preview")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.previewNode);
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtDragged(string hint)
    {
        if (isActive && hint == FirstPiece)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.pages.FirstSlot);
    }

    [Hears(ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_PREVIEW)]
    private void ClosePreview() => EquipmentPreview.ClosePreview();

    private static void SaveThen(string next) => EquipmentProxy.Instance.RequestFitEquipments(next);
}
