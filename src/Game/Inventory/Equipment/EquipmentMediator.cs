namespace Game.Inventory.Equipment;

/// <summary>The equipment screen. What is fitted there is saved on the way out, whichever way that is.</summary>
[StartupMediator(114, ApplicationFacade.MODULE_EQUIPMENT)]
public class EquipmentMediator(EquipmentFitView view) : GameModuleMediator("equipment_mediator", view)
{
    /// <summary>The ways out, and where each leads once the fitting is saved.</summary>
    private static readonly Dictionary<string, string> exits = new()
    {
        [ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_FROM_FIT] = ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY,
        [ApplicationFacade.MODULE_EQUIPMENT_RESOLVE_FROM_FIT] = ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY,
        [ApplicationFacade.MODULE_HOME_FROM_EQUIPMENT_FIT] = ApplicationFacade.MENU_OPTION_UPGRADE_BACK,
        [ApplicationFacade.MODULE_CLASS_FROM_EQUIPMENT_FIT] = ApplicationFacade.MENU_OPTION_SWITCH_CLASS_WITH_NOTIFY,
        [ApplicationFacade.MODULE_GACHA_IN_EQUIP] = ApplicationFacade.MODULE_GACHA,
    };

    /// <summary>Modules that may change the class or the pieces.</summary>
    private static readonly HashSet<string> workshops =
    [
        ApplicationFacade.MODULE_CLASS_VIEW,
        ApplicationFacade.MODULE_SWITCH_CLASS,
        ApplicationFacade.MODULE_EQUIPMENT_SACRIFY,
        ApplicationFacade.MODULE_EQUIPMENT_CLEANUP,
        ApplicationFacade.MODULE_EQUIPMENT_UPGRADE,
        ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE,
    ];

    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        .. exits.Keys,
        ApplicationFacade.MODULE_EQUIPMENT,
        ApplicationFacade.MODULE_EQUIPMENT_FIT,
        ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT,
        ApplicationFacade.MENU_OPTION_EQUIPMENT_HELP,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.FTE_PING_DRAG_OBJECT,
        ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_PREVIEW,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_EQUIPMENT, _):
                Enter();
                break;
            case (ApplicationFacade.MODULE_EQUIPMENT_FIT, _):
                if (!isActive)
                    Push();
                view.SetContent(EquipmentProxy.Instance.PlayersEquipments);
                break;
            case (ApplicationFacade.MENU_OPTION_EQUIPMENT_SORT, _) when isActive:
                view.pages.sortSelector.Toggle();
                break;
            case (ApplicationFacade.MENU_OPTION_EQUIPMENT_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.EQUIPMENT);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_equipment_item") when isActive:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.pages.FirstSlot);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_fit_preview") when isActive:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.previewNode);
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, "fte_hint_equipment_item") when isActive:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.pages.FirstSlot);
                break;
            case (ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_PREVIEW, _):
                EquipmentPreview.ClosePreview();
                break;
            case var (name, _) when exits.TryGetValue(name, out string? next):
                EquipmentProxy.Instance.RequestFitEquipments(next);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_treasury");
        PlayerSettingsProxy.IsEquipmentModeEntered = true;
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (workshops.Contains(lastModuleName))
            EquipmentProxy.Instance.RequestPlayersEquipments();
    }

    private void Enter()
    {
        int unlockLevel = GDSProxy.Instance.gdsVO!.ParseFuncUnlockLv("equip");
        if (PlayerInfoProxy.GetPlayerInfo()!.level < unlockLevel)
        {
            ConfirmationExtension.Tell("featurelock.equipment", Utils.IntToString(unlockLevel));
            return;
        }

        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_equipment");
        EquipmentProxy.Instance.RequestPlayersEquipments();
    }
}
