namespace Game.App.Navigation;

/// <summary>A module came on screen: the bars, the chat and the offers around it follow.</summary>
[CommandFor(2, ApplicationFacade.MODULE_SWITCHED)]
[CommandFor(3, ApplicationFacade.MODULE_TOOLBAR_CHANGE)]
public sealed class ModuleSwitchedCommand : SimpleCommand
{
    private static readonly HashSet<string> withStaminaBar =
    [
        "module_player_info", "module_quest", "module_questing", "module_boss_show", "module_castle_world_map", "module_castle_marching",
    ];

    /// <summary>Dialogs that leave the stamina bar of the module beneath them.</summary>
    private static readonly HashSet<string> overStaminaBar =
    [
        "module_confirm_dialog", "module_use_item_prompt", "module_castle_enter_state", "module_setting_signUp",
    ];

    public override void Execute(INotification notification)
    {
        string module = notification.Body as string ?? "";
        if (!overStaminaBar.Contains(module))
            MainContainer.ActiveApBp(withStaminaBar.Contains(module));
        if (ModuleMenus.Find(module) is { } menu)
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, menu);
        ShowChat(module);

        SendNotification(ApplicationFacade.NOTIFICATION_APPLY_OFFERTOOL, module is "module_home" or "module_offertool");
        SendNotification(
            ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_STAT,
            module is not ("module_begginer_offer" or "module_offertool" or "module_level_up_anim" or "module_daily_quest"));
        SendNotification(ApplicationFacade.NOTIFICATION_VIP_LEVEL_UP_STAT, module is "module_home" or "module_vip");

        // Nobody chats before the first lesson is over.
        if (PlayerInfoProxy.GetPlayerInfo() == null || !TutorialState.IsFirstStageOver)
            SendNotification(ChatConstants.SHOW_CHAT, false);
        ZfUICursor.ClearCursor();
    }

    private void ShowChat(string module)
    {
        (bool? guildPanel, bool? chat) = module switch
        {
            "module_gvgBase" or "gvg_building_own" or "gvg_building_opp" or "module_gvg_quest" or "module_world_boss" => (true, true),
            "module_home" or "module_quest" or "module_questing" or "module_offertool" => (false, true),
            "module_gvg_battle_ground" => (null, true),
            "module_guild_main" => (true, false),
            "module_confirm_dialog" or "module_monthly_card" or "module_use_item_prompt" or "module_building_edit" => (null, null),
            _ => ((bool?)null, (bool?)false),
        };
        if (guildPanel != null)
            SendNotification(ChatConstants.SHOW_GUILD_PANEL, guildPanel);
        if (chat != null)
            SendNotification(ChatConstants.SHOW_CHAT, chat);
    }
}
