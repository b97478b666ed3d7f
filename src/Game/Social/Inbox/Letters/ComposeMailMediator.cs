namespace Game.Social.Inbox.Letters;

/// <summary>Lets the player write a mail. It asks for the guild first, whose leader and officers may write to all of it.</summary>
[StartupMediator(68, ApplicationFacade.MODULE_COMPOSE_MAIL)]
public class ComposeMailMediator(ComposeMailView view) : MailMediator("ComposeMailMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_COMPOSE_MAIL;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case "ac_ok":
                Inbox.SendMail(view.SendTo, view.Subject, view.Body, guildId: data as string);
                break;
            case "ac_close":
                KeepDraft();
                Pop();
                break;
            case "ac_cancel":
                Pop();
                break;
        }
    }

    /// <summary>Something has called the player away.</summary>
    public override void OnModulePopup() => KeepDraft();

    [Hears(ApplicationFacade.RESPONSE_SEND_MAIL)]
    private void Close()
    {
        if (isActive)
            Pop();
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepInterrupted()
    {
        if (IsOpen)
            KeepDraft();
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

    /// <summary>The next letter goes on with it.</summary>
    private void KeepDraft()
    {
        if (!string.IsNullOrWhiteSpace(view.Body))
            Inbox.Draft = view.Draft;
    }
}
