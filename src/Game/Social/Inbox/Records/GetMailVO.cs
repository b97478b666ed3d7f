namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getMail".</summary>
public sealed class GetMailVO : BaseVO
{
    public string? body;
}
