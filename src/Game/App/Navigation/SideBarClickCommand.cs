namespace Game.App.Navigation;

/// <summary>
/// The player wants to go somewhere. Places that need data first, or more than one step, are declared by their owners with
/// <see cref="GoToAttribute"/>; all others open by the notification of their name.
/// </summary>
[CommandFor(1, ApplicationFacade.SIDE_BAR_CLICK)]
public sealed class SideBarClickCommand : SimpleCommand
{
    private static readonly Dictionary<string, string> otherNames = new()
    {
        [ApplicationFacade.JUMP_GUILD] = ApplicationFacade.MODULE_GUILD,
        [ApplicationFacade.JUMP_ARENA] = ApplicationFacade.MODULE_PVP,
        [ApplicationFacade.JUMP_GACHA] = ApplicationFacade.MODULE_GACHA,
        [ApplicationFacade.JUMP_VIP] = ApplicationFacade.MODULE_VIP,
        [ApplicationFacade.JUMP_DAILY_QUEST] = ApplicationFacade.MODULE_DAILY_QUEST,
        [ApplicationFacade.MODULE_CASTLE_MARCH] = ApplicationFacade.MODULE_CASTLE_MARCH_GO,
        [ApplicationFacade.MODULE_QUEST_MOVE] = ApplicationFacade.QUEST_BEGIN_WALK,
        [ApplicationFacade.GVG_QUEST_MOVE] = ApplicationFacade.GVG_QUEST_BEGIN_WALK,
        [ApplicationFacade.MODULE_BOSS_LIST] = ApplicationFacade.GET_BOSS_LIST,
        [ApplicationFacade.MODULE_POP_STACK] = ApplicationFacade.POP_MODULE_STACK,
    };

    public override void Execute(INotification notification)
    {
        if (notification.Body is OpenModuleWithParameterVO { moduleKey: { } key } target)
            Open(key, target.parameter);
        else if (notification.Body is string name)
            GoTo(otherNames.GetValueOrDefault(name, name), notification.Type);
    }

    /// <summary>Opens a screen by its notification, or tells the player that there is none yet.</summary>
    public static void Open(string notification, object? body)
    {
        ApplicationFacade facade = ApplicationFacade.Instance;
        if (facade.HasObserver(notification))
        {
            facade.SendNotification(notification, body);
            return;
        }

        Log.Warning($"Nobody opens \"{notification}\" yet");
        facade.SendNotification(ApplicationFacade.SERVER_MSG_TO_CLIENT, new List<ServerTipMsg> { new() { key = "common.locked_yet" } });
    }

    private static void GoTo(string place, string? focus)
    {
        if (!Destinations.GoTo(place, focus))
            Open(place, null);
    }
}
