namespace Game.App.Navigation;

/// <summary>A module came on screen: the bars and the chat around it follow.</summary>
[CommandFor(2, ApplicationFacade.MODULE_SWITCHED)]
[CommandFor(3, ApplicationFacade.MODULE_TOOLBAR_CHANGE)]
public sealed class ModuleSwitchedCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        string module = notification.Body as string ?? "";
        var around = ModuleSurroundings.Of(module);
        if (around.StaminaBar is { } hasStaminaBar)
            MainContainer.ActiveApBp(hasStaminaBar);
        if (ModuleMenus.Find(module) is { } menu)
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, menu);
        if (around.GuildPanel is { } hasGuildPanel)
            SendNotification(ChatConstants.SHOW_GUILD_PANEL, hasGuildPanel);
        if (around.Chat is { } hasChat)
            SendNotification(ChatConstants.SHOW_CHAT, hasChat);

        // Nobody chats before the first lesson is over.
        if (PlayerInfoProxy.GetPlayerInfo() == null || !TutorialState.IsFirstStageOver)
            SendNotification(ChatConstants.SHOW_CHAT, false);
        ZfUICursor.ClearCursor();
    }
}
