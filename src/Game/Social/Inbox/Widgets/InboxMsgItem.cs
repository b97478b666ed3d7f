namespace Game.Social.Inbox.Widgets;

/// <summary>The row of a mail or a notice.</summary>
public sealed class InboxMsgItem : Component
{
    public MailHeader comp_header = null!;
    public ItemChecker mChecker = null!;

    public MailItemVO? data => comp_header.data;

    public NotificationItemVO? notice_data { get; private set; }

    public int Id => notice_data?.nid ?? data?.mailId ?? 0;

    public void SetContent(MailItemVO mail) => comp_header.SetContent(mail);

    public void SetNotificationItems(NotificationItemVO notice) => comp_header.SetNotificationItems(notice_data = notice);

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        GetInParents<InboxPanelView>()?.Report(notice_data != null ? "ac_notification_read" : "ac_mail_read_mail", (object?)notice_data ?? data);
    }
}
