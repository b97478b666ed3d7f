namespace Game.Social.Inbox.Records;

/// <summary>A list of mail: the answer to "MailService.getInbox", and the form in which both lists are cached.</summary>
public class GetInboxVO : BaseVO
{
    public List<MailItemVO> mails = [];
    public int newNotice;
    public int newAttachment;
}
