namespace Game.Guild.Joining;

/// <summary>Shows a guild's profile for screens outside the guild's own.</summary>
[StartupMediator(108, ApplicationFacade.MODULE_GUILD_DETAIL_INFO)]
public class GuildDetailInfoMediator(GuildDetailInfo view) : GuildEntryMediator(NAME, view)
{
    public const string NAME = "GuildDetailInfoMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_DETAIL_INFO;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.NOTIFICATION_GUILD_OPEN_PROFILE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name != ApplicationFacade.NOTIFICATION_GUILD_OPEN_PROFILE)
            return;
        Push();
        if (notification.Body is GuildItem guild)
            view.SetContent(guild);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildDetailInfo.AC_CLOSE)
            Pop();
    }
}
