namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getNotification".</summary>
public sealed class GetNotificationVO : BaseVO
{
    public List<NotificationItemVO> notifiactions = [];
}
