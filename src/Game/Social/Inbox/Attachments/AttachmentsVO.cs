namespace Game.Social.Inbox.Attachments;

/// <summary>Answers "MailService.attachmentList": the attachments, and what is new in the other lists.</summary>
public sealed class AttachmentsVO : BaseVO
{
    public int NewMsgNum;
    public int NewNotifNum;
    public int NewSpecialNum;
    public List<AttachmentData>? Attachments;
}
