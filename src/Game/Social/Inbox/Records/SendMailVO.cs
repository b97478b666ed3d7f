namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.sendMail" and "MailService.guildGroupMail".</summary>
public sealed class SendMailVO : BaseVO
{
    public int mailId;
    public int sendToUid;

    /// <summary>The recipient's card.</summary>
    public int leader;
}
