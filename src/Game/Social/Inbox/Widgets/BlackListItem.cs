namespace Game.Social.Inbox.Widgets;

/// <summary>The row of a blocked player.</summary>
public sealed class BlackListItem : Component
{
    public ItemChecker mChecker = null!;
    public Label lb_userName = null!;
    public Label lb_timestamp = null!;
    public Card leaderCard = null!;

    public BlackListItemVO data { get; private set; } = new();

    public void SetContent(BlackListItemVO entry)
    {
        data = entry;
        lb_userName.Text = entry.name;
        lb_timestamp.Text = Utils.UnixTimeToString(entry.timestamp);
        leaderCard.setSmallCardId(entry.leader, isCardId: true);
    }

    private void OnUnblockClick() => GetInParents<InboxPanelView>()?.Report("ac_mail_unblock_one", data);

    private void OnClickHead() => MailHeader.ShowProfile(data.uid);
}
