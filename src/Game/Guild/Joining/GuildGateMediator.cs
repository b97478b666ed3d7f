namespace Game.Guild.Joining;

/// <summary>Lets a player without a guild choose between founding and joining one.</summary>
[StartupMediator(71, ApplicationFacade.MODULE_GUILD_GATE)]
public sealed class GuildGateMediator(GuildGateView view) : GuildEntryMediator("GuildGateMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_GATE;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case GuildGateView.AC_CREATE_BTN_CLICKED:
                Pop();
                SendNotification(ApplicationFacade.NOTIFICATION_OPEN_GUILD_CREATE, view.vo);
                break;
            case GuildGateView.AC_JOIN_BTN_CLICKED:
                guildProxy?.lookupGuild("", "0", GuildJoinView.LOOKUP_COUNT, bFirst: true, GuildRankType.NAME_SEARCH);
                break;
            case GuildGateView.AC_CLOSE_BTN_CLICKED:
                Pop();
                break;
        }
    }

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_GATE)]
    private void Open(GuildVO terms)
    {
        view.SetContent(terms);
        Push();
    }
}
