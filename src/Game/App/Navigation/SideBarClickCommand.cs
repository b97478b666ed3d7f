namespace Game.App.Navigation;

/// <summary>
/// The player wants to go somewhere. Places that need data first, or more than one step, are declared by their owners with
/// <see cref="GoToAttribute"/>; all others open by the notification of their name.
/// </summary>
[CommandFor(1, ApplicationFacade.SIDE_BAR_CLICK)]
public sealed class SideBarClickCommand : SimpleCommand
{
    private static readonly Dictionary<string, string> OtherNames = new()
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
            GoTo(OtherNames.GetValueOrDefault(name, name), notification.Type);
    }

    /// <summary>Whether a way leads to this place from where the game stands, for checks of the files that name places.</summary>
    public static bool Leads(string place) =>
        Destinations.Knows(place) || ApplicationFacade.Instance.HasObserver(OtherNames.GetValueOrDefault(place, place));

    /// <summary>Opens a screen by its notification.</summary>
    public static void Open(string notification, object? body)
    {
        if (ApplicationFacade.Instance.HasObserver(notification))
            ApplicationFacade.Instance.SendNotification(notification, body);
        else
            Log.Error($"Nobody opens \"{notification}\"");
    }

    private static void GoTo(string place, string? focus)
    {
        if (!Destinations.GoTo(place, focus))
            Open(place, null);
    }
}
