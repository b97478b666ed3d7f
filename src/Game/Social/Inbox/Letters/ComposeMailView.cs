namespace Game.Social.Inbox.Letters;

/// <summary>An empty letter: to a player, in answer to one, or to the whole guild.</summary>
[StartupView(65, ApplicationFacade.MODULE_COMPOSE_MAIL)]
public sealed class ComposeMailView : Component
{
    public TextField uIInput_to = null!;
    public TextField uIInput_subject = null!;
    public TextField uIInput_body = null!;
    public PictureButton btn_send = null!;

    /// <summary>Checked, the mail goes to the guild.</summary>
    public CheckBox btn_guild = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private GuildInfo? guild;

    public string SendTo => uIInput_to.Text;

    public string Subject => uIInput_subject.Text;

    public string Body => uIInput_body.Text;

    /// <summary>What has been written. A letter to the guild has no recipient until that is chosen again.</summary>
    public MailItemVO Draft => new() { sendToName = btn_guild.IsChecked ? "" : SendTo, title = Subject, body = Body };

    public void SetGuildInfo(GuildVO reply)
    {
        btn_guild.IsChecked = false;
        guild = reply.guildInfo;
        btn_guild.SetActive(guild is { memberType: GuildMemberType.LEADER or GuildMemberType.OFFICER });
    }

    /// <summary>Begins a letter: an answer to a mail, one to the recipient of a record without a sender, or an empty one.</summary>
    public void SetHeader(MailItemVO? mail)
    {
        bool isReply = !string.IsNullOrEmpty(mail?.senderName);
        uIInput_to.IsReadOnly = uIInput_subject.IsReadOnly = isReply;
        if (isReply)
            btn_guild.SetActive(false);
        uIInput_to.Text = mail is { isInbox: true } ? mail.senderName : mail?.sendToName;
        uIInput_subject.Text = mail switch
        {
            null => "",
            { isInbox: true } => $"{DataStr.getString("inbox.reply.subject")} {mail.title}",
            _ => " ",
        };
        uIInput_body.Clear();
        (isReply ? uIInput_body : mail != null ? uIInput_subject : uIInput_to).Select();
        AllowSending(SendTo);
    }

    /// <summary>Goes on with an earlier letter, unless this one is for somebody else or answers something else.</summary>
    public bool TryContinue(MailItemVO draft)
    {
        if ((SendTo.Length > 0 && SendTo != draft.sendToName) || (uIInput_subject.IsReadOnly && Subject != draft.title))
            return false;
        (uIInput_to.Text, uIInput_subject.Text, uIInput_body.Text) = (draft.sendToName, draft.title, draft.body);
        uIInput_body.Select();
        return true;
    }

    protected override void Created()
    {
        uIInput_to.Changed += AllowSending;
        uIInput_to.Submitted += _ => uIInput_subject.Select();
        uIInput_subject.Submitted += _ => uIInput_body.Select();
    }

    private void AllowSending(string recipient) => btn_send.isEnabled = !string.IsNullOrWhiteSpace(recipient);

    private void SetGuildMailStatus(bool isToGuild)
    {
        uIInput_to.Text = isToGuild ? guild?.name : "";
        uIInput_to.IsReadOnly = isToGuild;
    }

    private void OnSendClick()
    {
        if (string.IsNullOrWhiteSpace(Subject))
            uIInput_subject.Text = DataStr.getString("inbox.message.nosubject");
        actionHandler?.handleAction("ac_ok", btn_guild.IsChecked && guild != null ? Utils.IntToString(guild.id) : null, this);
    }

    private void OnCloseClick() => actionHandler?.handleAction("ac_close", null, this);

    private void OnCancelClick() => actionHandler?.handleAction("ac_cancel", null, this);
}
