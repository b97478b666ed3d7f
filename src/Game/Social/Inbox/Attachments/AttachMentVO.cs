namespace Game.Social.Inbox.Attachments;

/// <summary>The older list of attachment mails, which is only carried from one cache file to the next.</summary>
public sealed class AttachMentVO : BaseVO
{
    public List<MailItemVO>? mails;
}
