namespace Game.Guild.Joining;

/// <summary>Founds a guild; the crest editor follows.</summary>
[StartupMediator(73, ApplicationFacade.MODULE_GUILD_CREATE)]
public sealed class GuildCreateMediator(GuildCreateView view) : GuildEntryMediator(NAME, view)
{
    public const string NAME = "GuildCreateMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_CREATE;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildCreateView.AC_CREATE_BTN_CLICKED)
            guildProxy?.createGuild(view.myInfo.name, view.myInfo.desc, Utils.IntToString(view.myInfo.joinType));
        else if (actionName == GuildCreateView.AC_CLOSE_BTN_CLICKED)
            Pop();
    }

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_CREATE)]
    private void Open(GuildVO? terms)
    {
        if (!IsOpen)
            view.Reset();
        Push();
        if (terms != null)
            view.SetContent(terms);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CREAT_GUILD_SUCC)]
    private void Close()
    {
        if (isActive)
            Pop();
    }
}
