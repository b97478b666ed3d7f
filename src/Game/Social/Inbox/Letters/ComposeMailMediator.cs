namespace Game.Social.Inbox.Letters;

/// <summary>Lets the player write a mail. It asks for the guild first, whose leader and officers may write to all of it.</summary>
[StartupMediator(68, ApplicationFacade.MODULE_COMPOSE_MAIL)]
public sealed class ComposeMailMediator(ComposeMailView view) : MailMediator("ComposeMailMediator", view)
{
    /// <summary>The letter on the sheet is the one that is kept, until it is sent or cancelled: the game may end at any time.</summary>
    private bool isKept;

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
                Forget();
                Pop();
                break;
        }
    }

    /// <summary>Something has called the player away.</summary>
    public override void OnModulePopup() => KeepDraft();

    [Hears(ApplicationFacade.RESPONSE_SEND_MAIL)]
    private void Close()
    {
        if (!isActive)
            return;
        Forget();
        Pop();
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepInterrupted()
    {
        if (IsOpen)
            KeepDraft();
    }

    [Hears(ApplicationFacade.MODULE_COMPOSE_MAIL)]
    private void Open(MailItemVO? answered) => GuildProxy.Instance?.getGuild(guild =>
    {
        Push();
        view.SetGuildInfo(guild);
        view.SetHeader(answered);
        isKept = Inbox.Draft is { } draft && view.TryContinue(draft);
    });

    /// <summary>The next letter goes on with it.</summary>
    private void KeepDraft()
    {
        if (string.IsNullOrWhiteSpace(view.Body))
        {
            Forget();
            return;
        }

        Inbox.Draft = view.Draft;
        isKept = true;
    }

    private void Forget()
    {
        if (isKept)
            Inbox.Draft = null;
        isKept = false;
    }
}
