namespace Game.Social.Inbox.Records;

/// <summary>A list of mail: the answer to "MailService.getInbox", and the form in which both lists are cached.</summary>
public sealed class GetInboxVO : BaseVO
{
    public List<MailItemVO> mails = [];

    /// <summary>The ids of all mails that the server still has; missing where it doesn't say.</summary>
    public int[]? kept;

    public int newNotice;
    public int newAttachment;
}
