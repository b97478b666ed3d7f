namespace Game.Social.Inbox.Widgets;

/// <summary>Brings the number of unread mail to an inbox button: from the player's record, and from the inbox while that is open.</summary>
public sealed class InboxButtonMediator(InboxButtonResponder button) : Mediator("InboxButtonMediator", button)
{
    [Hears(ApplicationFacade.USER_INFO_UPDATE)]
    private void Show(PlayerInfo player) => button.TipsView.SetContent(player);

    [Hears(ApplicationFacade.COMMAND_UPDATE_INBOX_UNREAD)]
    private void Show(int unread) => button.TipsView.updateNumber(unread);
}
