namespace Game.Social.Inbox.Attachments;

/// <summary>Claims attachments, for the rows of the inbox and for its own screen, which shows a single one.</summary>
[StartupMediator(70, ApplicationFacade.MODULE_READ_ATTACHMENT)]
public sealed class ReadAttachMentMediator(ReadAttachMent view) : MailMediator("ReadAttachMentMediator", view)
{
    private MailItemVO? miVo;

    public override string GetModuleName() => ApplicationFacade.MODULE_READ_ATTACHMENT;

    [Hears(ApplicationFacade.MODULE_READ_ATTACHMENT)]
    private void ShowHeader(MailItemVO mail) => view.comp_header.SetContent(miVo = mail);

    [Hears(ApplicationFacade.RESPONSE_READ_ATTACHEMNT)]
    private void Open(GetAttachmentVO reply)
    {
        Push();
        view.SetContent(reply);
    }

    [Hears(ApplicationFacade.RESPONSE_DEL_ATTACHMENT)]
    private void Claim(AttachmentItemView? row)
    {
        if (row != null)
            Inbox.LootAttachment(row.Data.ID, row.Data.Month);
        else if (miVo != null)
            Inbox.LootAttachment(miVo.mailId, miVo.month);
    }

    [Hears(ApplicationFacade.MODULE_CLOSE_ATTACHMENT)]
    private void Close()
    {
        if (isActive)
            Pop();
    }
}
