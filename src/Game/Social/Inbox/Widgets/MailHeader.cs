namespace Game.Social.Inbox.Widgets;

/// <summary>Who wrote what and when: of a mail or a notice, in a row or above its text.</summary>
public sealed class MailHeader : Component
{
    private const float GreyAlpha = 0.5f;

    public Label lb_sender = null!;
    public Label lb_to = null!;
    public Label lb_subject = null!;
    public Label lb_timestamp = null!;
    public Card leaderCard = null!;
    public ViewObject systemLogo = null!;
    public ViewObject go_sender = null!;
    public ViewObject go_sendTo = null!;
    public ViewObject? unreadMark;

    /// <summary>Shows the fixed sender and subject of attachment mail.</summary>
    public bool isAttachment;

    /// <summary>Mail that is unread stands out, and the rest is greyed.</summary>
    public bool InboxEffect;

    /// <summary>The mail shown; null for a notice.</summary>
    public MailItemVO? data { get; private set; }

    /// <summary>Opens a player's profile, unless it is the system's or one's own.</summary>
    public static void ShowProfile(int uid)
    {
        if (uid > 0 && Utils.IntToString(uid) != PlayerInfoProxy.GetPlayerInfo()?.uid)
            PlayerInfoProxy.Instance?.GetOtherPlayerInfo(Utils.IntToString(uid));
    }

    public void SetContent(MailItemVO mail)
    {
        data = mail;
        lb_sender.Markup = lb_subject.Markup = mail.IsFromSystem() && mail.leader == 0;
        lb_to.Text = mail.sendToName;
        lb_sender.Text = isAttachment ? DataStr.getString("mail.string.senderAdmin") : mail.Shown(mail.senderName);
        lb_subject.Text = isAttachment ? DataStr.getString("mail.full.subject") : mail.Shown(mail.title);
        Show(mail.leader, isLogo: mail.IsFromSystem() && mail.leader == 0, mail.sendTimestamp, mail.isInbox, mail.IsUnread());
        MarkAsGray(InboxEffect && !mail.IsUnread());
    }

    public void SetNotificationItems(NotificationItemVO notice)
    {
        data = null;
        lb_sender.Markup = lb_subject.Markup = true;
        lb_sender.Text = DataStr.getString(notice.sender ?? "");
        lb_subject.Text = notice.SubjectText();
        Show(notice.leader, isLogo: notice.leader == 0, notice.timestamp, isReceived: true, isUnread: notice.status == 0);
        MarkAsGray(notice.status != 0);
    }

    public void MarkAsGray(bool isGray)
    {
        foreach (var label in Object.GetAll<Label>(hiddenToo: true))
            label.Alpha = isGray ? GreyAlpha : 1;
    }

    private void OnClickHead() => ShowProfile(data?.OtherUid() ?? 0);

    private void Show(int leader, bool isLogo, int timestamp, bool isReceived, bool isUnread)
    {
        lb_timestamp.Text = Utils.UnixTimeToString(timestamp);
        leaderCard.SetActive(!isLogo);
        systemLogo.Active = isLogo;
        if (leader > 0)
            leaderCard.setSmallCardId(leader, isCardId: true);
        go_sender.Active = isReceived;
        go_sendTo.Active = !isReceived;
        if (!InboxEffect)
            return;
        lb_sender.Font = lb_subject.Font = isUnread && data != null ? "Bold" : "Medium";
        unreadMark?.Active = isUnread;
    }
}
