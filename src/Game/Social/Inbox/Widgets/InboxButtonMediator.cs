namespace Game.Social.Inbox.Widgets;

/// <summary>Brings the number of unread mail to an inbox button: from the player's record, and from the inbox while that is open.</summary>
public class InboxButtonMediator(InboxButtonResponder button) : Mediator("InboxButtonMediator", button)
{
    public override IList<string> ListNotificationInterests() => [ApplicationFacade.USER_INFO_UPDATE, ApplicationFacade.COMMAND_UPDATE_INBOX_UNREAD];

    public override void HandleNotification(INotification notification)
    {
        if (notification.Body is PlayerInfo player)
            button.TipsView.SetContent(player);
        else if (notification.Body is int count)
            button.TipsView.updateNumber(count);
    }
}
