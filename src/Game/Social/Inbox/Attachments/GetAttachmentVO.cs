namespace Game.Social.Inbox.Attachments;

/// <summary>Answers "MailService.getAttachment".</summary>
public sealed class GetAttachmentVO : BaseVO
{
    public string? body;
    public List<RewardVO>? rewards;
}
