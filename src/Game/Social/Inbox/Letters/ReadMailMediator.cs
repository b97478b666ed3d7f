namespace Game.Social.Inbox.Letters;

/// <summary>Shows one mail or notice, and leaves when something has been done with it.</summary>
[StartupMediator(69, ApplicationFacade.MODULE_READ_MAIL)]
public class ReadMailMediator(ReadMailView view) : MailMediator("ReadMailMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_READ_MAIL;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_READ_MAIL, ApplicationFacade.RESPONSE_GET_MAIL, ApplicationFacade.MODULE_READ_NOTIFICATION,
        ApplicationFacade.RESPONSE_DEL_MAIL, ApplicationFacade.RESPONSE_DEL_NOTIFICATION, ApplicationFacade.RESPONSE_USER_ACTION,
        ApplicationFacade.RESPONSE_UNBLOCK_MAIL, ApplicationFacade.RESPONSE_BLOCK_MAIL,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_READ_MAIL when notification.Body is MailItemVO mail:
                Open(mail);
                break;
            case ApplicationFacade.RESPONSE_GET_MAIL when notification.Body is GetMailVO reply:
                view.SetBody(reply.body);
                break;
            case ApplicationFacade.MODULE_READ_NOTIFICATION when notification.Body is NotificationItemVO notice:
                Push();
                view.SetNotificationBody(notice);
                break;
            case ApplicationFacade.RESPONSE_BLOCK_MAIL:
                Inbox.GetBlackList();
                Leave();
                break;
            case ApplicationFacade.RESPONSE_DEL_MAIL or ApplicationFacade.RESPONSE_DEL_NOTIFICATION or ApplicationFacade.RESPONSE_USER_ACTION
                or ApplicationFacade.RESPONSE_UNBLOCK_MAIL:
                Leave();
                break;
        }
    }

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

    private void Open(MailItemVO mail)
    {
        Push();
        view.SetHeader(mail);
        view.SetBlockState(Inbox.ContainBlockUID(mail.OtherUid()));
        if (mail.isInbox)
            Inbox.GetMail(mail.mailId, mail.month);
        else
            view.SetBody(mail.body);
    }

    private void Leave()
    {
        if (isActive)
            Pop();
    }
}
