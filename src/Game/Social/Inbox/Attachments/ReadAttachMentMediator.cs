namespace Game.Social.Inbox.Attachments;

/// <summary>Claims attachments, for the rows of the inbox and for its own screen, which shows a single one.</summary>
[StartupMediator(70, ApplicationFacade.MODULE_READ_ATTACHMENT)]
public class ReadAttachMentMediator(ReadAttachMent view) : MailMediator("ReadAttachMentMediator", view)
{
    private MailItemVO? miVo;

    public override string GetModuleName() => ApplicationFacade.MODULE_READ_ATTACHMENT;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_READ_ATTACHMENT, ApplicationFacade.RESPONSE_READ_ATTACHEMNT, ApplicationFacade.RESPONSE_DEL_ATTACHMENT,
        ApplicationFacade.MODULE_CLOSE_ATTACHMENT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_READ_ATTACHMENT, MailItemVO mail):
                view.comp_header.SetContent(miVo = mail);
                break;
            case (ApplicationFacade.RESPONSE_READ_ATTACHEMNT, GetAttachmentVO reply):
                Push();
                view.SetContent(reply);
                break;
            case (ApplicationFacade.RESPONSE_DEL_ATTACHMENT, AttachmentItemView row):
                Inbox.LootAttachment(row.Data.ID, row.Data.Month);
                break;
            case (ApplicationFacade.RESPONSE_DEL_ATTACHMENT, _) when miVo != null:
                Inbox.LootAttachment(miVo.mailId, miVo.month);
                break;
            case (ApplicationFacade.MODULE_CLOSE_ATTACHMENT, _) when isActive:
                Pop();
                break;
        }
    }
}
