namespace Game.App.Navigation;

/// <summary>A module came on screen: the bars, the chat and the offers around it follow.</summary>
[CommandFor(2, ApplicationFacade.MODULE_SWITCHED)]
[CommandFor(3, ApplicationFacade.MODULE_TOOLBAR_CHANGE)]
public sealed class ModuleSwitchedCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        string module = notification.Body as string ?? "";
        ModuleSurroundings around = ModuleSurroundings.Of(module);
        if (around.StaminaBar is { } hasStaminaBar)
            MainContainer.ActiveApBp(hasStaminaBar);
        if (ModuleMenus.Find(module) is { } menu)
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, menu);
        if (around.GuildPanel is { } hasGuildPanel)
            SendNotification(ChatConstants.SHOW_GUILD_PANEL, hasGuildPanel);
        if (around.Chat is { } hasChat)
            SendNotification(ChatConstants.SHOW_CHAT, hasChat);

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
}
