namespace Game.Guild.Joining;

/// <summary>Shows a guild's profile for screens outside the guild's own.</summary>
[StartupMediator(108, ApplicationFacade.MODULE_GUILD_DETAIL_INFO)]
public sealed class GuildDetailInfoMediator(GuildDetailInfo view) : GuildEntryMediator(NAME, view)
{
    public const string NAME = "GuildDetailInfoMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_DETAIL_INFO;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildDetailInfo.AC_CLOSE)
            Pop();
    }

    [Hears(ApplicationFacade.NOTIFICATION_GUILD_OPEN_PROFILE)]
    private void Open(GuildItem? guild)
    {
        Push();
        if (guild != null)
            view.SetContent(guild);
    }
}
