namespace Game.Social.Inbox.Letters;

/// <summary>Lets the player write a mail. It asks for the guild first, whose leader and officers may write to all of it.</summary>
[StartupMediator(68, ApplicationFacade.MODULE_COMPOSE_MAIL)]
public class ComposeMailMediator(ComposeMailView view) : MailMediator("ComposeMailMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_COMPOSE_MAIL;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == "ac_ok")
            Inbox.SendMail(view.SendTo, view.Subject, view.Body, guildId: data as string);
        else if (actionName == "ac_cancel")
            Pop();
    }

    [Hears(ApplicationFacade.RESPONSE_SEND_MAIL)]
    private void Close()
    {
        if (isActive)
            Pop();
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepDraft()
    {
        if (IsOpen && !string.IsNullOrWhiteSpace(view.Body))
            Inbox.Draft = view.Draft;
    }

    [Hears(ApplicationFacade.MODULE_COMPOSE_MAIL)]
    private void Open(MailItemVO? answered) => ProxyManager.GetProxy<GuildProxy>()?.getGuild(guild =>
    {
        Push();
        view.SetGuildInfo(guild);
        view.SetHeader(answered);
        if (Inbox.Draft is { } draft && view.TryContinue(draft))
            Inbox.Draft = null;
    });
}
