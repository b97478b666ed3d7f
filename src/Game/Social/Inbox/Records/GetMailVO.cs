namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getMail".</summary>
public class GetMailVO : BaseVO
{
    public string? body;
}
