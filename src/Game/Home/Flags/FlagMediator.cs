namespace Game.Home.Flags;

/// <summary>Opens the choice of flags over the screen that asks for it.</summary>
[StartupMediator(139, ApplicationFacade.MODULE_FLAG)]
public class FlagMediator(FlagView view) : GameModuleMediator("FlagMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FLAG;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_FLAG, ApplicationFacade.MODULE_FLAG_CLICK,
        ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK, ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_FLAG, FlagVO flag):
                Push(needBottom: true);
                view.SetContent(flag);
                break;
            case (ApplicationFacade.MODULE_FLAG_CLICK, int id):
                view.Select(id);
                break;
            case (ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK or ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK, _) when isActive:
                Pop();
                break;
        }
    }
}
