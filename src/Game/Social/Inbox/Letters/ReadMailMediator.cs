namespace Game.Social.Inbox.Letters;

/// <summary>Shows one mail or notice, and leaves when something has been done with it.</summary>
[StartupMediator(69, ApplicationFacade.MODULE_READ_MAIL)]
public sealed class ReadMailMediator(ReadMailView view) : MailMediator("ReadMailMediator", view)
{
    /// <summary>The notice that is read; null for a mail.</summary>
    private NotificationItemVO? notice;

    public override string GetModuleName() => ApplicationFacade.MODULE_READ_MAIL;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName, data)
        {
            case ("ac_close", _):
                Leave();
                break;
            case ("ac_mail_reply", MailItemVO mail):
                SendNotification(ApplicationFacade.MODULE_COMPOSE_MAIL, mail);
                break;
            case ("ac_mail_delete", MailItemVO mail):
                Inbox.DelMail([mail.mailId], mail.isInbox);
                break;
            case ("ac_mail_block", MailItemVO mail):
                Inbox.Block([mail.OtherUid()]);
                break;
            case ("ac_mail_unblock", MailItemVO mail):
                Inbox.UnBlock([mail.OtherUid()]);
                break;
            case (ReadMailView.AC_USER_ACTION, ActionsVO button):
                Inbox.postUserAction(button);
                break;
        }
    }

    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain()
    {
        if (notice != null)
            Inbox.GetNotifications();
    }

    [Hears(ApplicationFacade.MODULE_READ_MAIL)]
    private void Open(MailItemVO mail)
    {
        notice = null;
        Push();
        view.SetHeader(mail);
        view.SetBlockState(Inbox.ContainBlockUID(mail.OtherUid()));
        if (mail.isInbox)
            Inbox.GetMail(mail.mailId, mail.month);
        else
            view.SetBody(mail.body);
    }

    [Hears(ApplicationFacade.RESPONSE_GET_MAIL)]
    private void ShowBody(GetMailVO reply) => view.SetBody(reply.body);

    [Hears(ApplicationFacade.MODULE_READ_NOTIFICATION)]
    private void Open(NotificationItemVO opened)
    {
        notice = opened;
        Push();
        view.SetNotificationBody(opened);
    }

    /// <summary>Another who got the same notice has answered it.</summary>
    [Hears(ApplicationFacade.RESPONSE_GET_NOTIFICATION)]
    private void LeaveAnswered(GetNotificationVO left)
    {
        if (IsLoadedAgain && notice is { } shown && !left.notifiactions.Exists(other => other.nid == shown.nid))
            Leave();
    }

    [Hears(ApplicationFacade.RESPONSE_BLOCK_MAIL)]
    private void LeaveBlocked()
    {
        Inbox.GetBlackList();
        Leave();
    }

    [Hears(
        ApplicationFacade.RESPONSE_DEL_MAIL, ApplicationFacade.RESPONSE_DEL_NOTIFICATION, ApplicationFacade.RESPONSE_USER_ACTION,
        ApplicationFacade.RESPONSE_UNBLOCK_MAIL)]
    private void Leave()
    {
        if (isActive)
            Pop();
    }
}
