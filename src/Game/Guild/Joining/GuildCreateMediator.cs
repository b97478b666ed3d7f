namespace Game.Guild.Joining;

/// <summary>Founds a guild; the crest editor follows.</summary>
[StartupMediator(73, ApplicationFacade.MODULE_GUILD_CREATE)]
public class GuildCreateMediator(GuildCreateView view) : GuildEntryMediator(NAME, view)
{
    public const string NAME = "GuildCreateMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_CREATE;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.NOTIFICATION_OPEN_GUILD_CREATE, ApplicationFacade.NOTIFICATION_CREAT_GUILD_SUCC];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.NOTIFICATION_OPEN_GUILD_CREATE:
                if (!IsOpen)
                    view.Reset();
                Push();
                if (notification.Body is GuildVO terms)
                    view.SetContent(terms);
                break;
            case ApplicationFacade.NOTIFICATION_CREAT_GUILD_SUCC when isActive:
                Pop();
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildCreateView.AC_CREATE_BTN_CLICKED)
            guildProxy?.createGuild(view.myInfo.name, view.myInfo.desc, Utils.IntToString(view.myInfo.joinType));
        else if (actionName == GuildCreateView.AC_CLOSE_BTN_CLICKED)
            Pop();
    }
}
