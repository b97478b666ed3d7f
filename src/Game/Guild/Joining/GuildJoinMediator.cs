namespace Game.Guild.Joining;

/// <summary>Searches guilds for a player who wants to join one.</summary>
[StartupMediator(72, ApplicationFacade.MODULE_GUILD_JOIN)]
public sealed class GuildJoinMediator(GuildJoinView view) : GuildEntryMediator("GuildJoinMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_JOIN;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case GuildJoinView.AC_SEARCH_BTN_CLICKED:
                Search(page: 0);
                break;
            case GuildJoinView.AC_REFRESH_PAGE when data is int page:
                Search(page);
                break;
            case GuildJoinView.AC_CLOSE_BTN_CLICKED:
                view.ClearJoinList();
                Pop();
                break;
            case GuildJoinView.AC_JOIN_BTN_CLICKED:
                Pop();
                break;
        }
    }

    public override void OnModuleSwitchedOut()
    {
        base.OnModuleSwitchedOut();
        GuildCrest.ReleaseArt();
    }

    [Hears(ApplicationFacade.NOTIFICATION_LOOKUP_GUILD_RESPONSE)]
    private void Open(GuildLookupVO page)
    {
        Show(page);
        Push();
    }

    [Hears(ApplicationFacade.NOTIFICATION_LOOKUP_GUILD_REFRESH_RESPONSE)]
    private void Show(GuildLookupVO page) => view.SetContent(page);

    private void Search(int page) =>
        guildProxy?.lookupGuild(view.lastPrefix, Utils.IntToString(page), GuildJoinView.LOOKUP_COUNT, bFirst: false, GuildRankType.NAME_SEARCH);
}
