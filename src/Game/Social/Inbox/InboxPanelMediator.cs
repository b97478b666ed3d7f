namespace Game.Social.Inbox;

/// <summary>The inbox with its six lists. A reply for a list that isn't selected any more changes nothing on the screen.</summary>
[StartupMediator(67, ApplicationFacade.MODULE_INBOX)]
public sealed class InboxPanelMediator(InboxPanelView view) : MailMediator("InboxPanelMediator", view)
{
    private InboxList selectedIndex = InboxList.None;

    private enum InboxList { None, Received, Sent, BlackList, Notices, Attachments, SpecialRewards }

    public override string GetModuleName() => ApplicationFacade.MODULE_INBOX;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Bg/bg_deck");
    }

    public override void OnRegister() => view.actionHandler = this;

    public override void OnModulePopup() => view.ClearTable();

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case "ac_mail_get_inbox":
                Select(InboxList.Received, Inbox.GetInbox);
                break;
            case "ac_mail_get_sent":
                Select(InboxList.Sent, Inbox.GetSentMail);
                break;
            case "ac_mail_get_blacklist":
                Select(InboxList.BlackList, Inbox.GetBlackList);
                break;
            case "ac_notification_get_inbox":
                Select(InboxList.Notices, () => Inbox.GetNotifications());
                break;
            case "ac_attachment_get_inbox":
                Select(InboxList.Attachments, Inbox.GetAttachMent);
                break;
            case "ac_special_reward_get_inbox":
                Select(InboxList.SpecialRewards, Inbox.GetSpecialRewardList);
                break;
            case "ac_special_reward_collect" when data is int id:
                Inbox.SendSpecialRewardCollect(id, failed: () => view.RestoreSpecialReward(id));
                break;
            case "ac_mail_compose":
                SendNotification(ApplicationFacade.MODULE_COMPOSE_MAIL);
                break;
            case "ac_mail_read_mail":
                SendNotification(ApplicationFacade.MODULE_READ_MAIL, data);
                break;
            case "ac_notification_read" when data is NotificationItemVO notice:
                SendNotification(ApplicationFacade.MODULE_READ_NOTIFICATION, notice);
                Inbox.GetNotifications(notice.nid);
                break;
            case "ac_mail_delete" when selectedIndex is InboxList.Received or InboxList.Sent:
                Inbox.DelMail(view.GetSelectedMailIds(), isInbox: selectedIndex == InboxList.Received);
                break;
            case "ac_notice_delete" when selectedIndex == InboxList.Notices:
                Inbox.DelNotice(view.GetSelectedMailIds());
                break;
            case "ac_mail_block":
                Inbox.Block(view.GetSelectedSenders());
                break;
            case "ac_mail_unblock":
                Inbox.UnBlock(view.GetUnblockList());
                break;
            case "ac_mail_unblock_one" when data is BlackListItemVO entry:
                Inbox.UnBlock([entry.uid]);
                break;
            case "ac_go_home":
                SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
                selectedIndex = InboxList.None;
                break;
        }
    }

    private void Select(InboxList list, Action fetch)
    {
        selectedIndex = list;
        fetch();
    }

    [Hears(ApplicationFacade.MODULE_INBOX)]
    private void Open()
    {
        Inbox.Init();
        Inbox.GetBlackList();
        view.OnAttachmentClick();
        Push();
    }

    [Hears(ApplicationFacade.RESPONSE_GET_INBOX)]
    private void ShowReceived(GetInboxVO inbox)
    {
        if (selectedIndex != InboxList.Received)
            return;
        view.UpdateInbox(inbox);
        Count(inbox.mails.Count(mail => mail.IsUnread()), inbox.newNotice, inbox.newAttachment);
    }

    [Hears(ApplicationFacade.RESPONSE_GET_SENTMAIL)]
    private void ShowSent(GetInboxVO sent)
    {
        if (selectedIndex == InboxList.Sent)
            view.UpdateInbox(sent);
    }

    [Hears(ApplicationFacade.RESPONSE_GET_BLACKLIST)]
    private void ShowBlocked(GetBlackListVO? list)
    {
        if (selectedIndex == InboxList.BlackList)
            view.UpdateBlackList(list);
    }

    [Hears(ApplicationFacade.RESPONSE_GET_NOTIFICATION)]
    private void ShowNotices(GetNotificationVO notices)
    {
        if (selectedIndex != InboxList.Notices)
            return;
        view.UpdateNotification(notices);
        Count(view.menu_inbox.Unread, Inbox.unreadNotices, view.menu_attachment.Unread);
    }

    /// <summary>A notice whose button has worked is gone on the server.</summary>
    [Hears(ApplicationFacade.RESPONSE_USER_ACTION)]
    private void AskForNoticesLeft()
    {
        if (selectedIndex == InboxList.Notices)
            Inbox.GetNotifications();
    }

    [Hears(ApplicationFacade.RESPONSE_GET_ATTACHMENT)]
    private void ShowAttachments(AttachmentsVO attachments)
    {
        if (selectedIndex != InboxList.Attachments)
            return;
        view.UpdateAttachment(attachments);
        view.menu_specialReward.Unread = attachments.NewSpecialNum;
        Count(attachments.NewMsgNum, attachments.NewNotifNum, Inbox.unreadAttachment, attachments.NewSpecialNum);
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_frist_attachment");
    }

    [Hears(ApplicationFacade.RESPONSE_ATTACHMENT_RECEIVED)]
    private void ShowClaimed(int id)
    {
        view.AttachmentView.OrNone()?.OnReceiveReply(id);
        CountClaimed();
    }

    [Hears(ApplicationFacade.RESPONSE_ALL_ATTACHMENTS_RECEIVED)]
    private void ShowAllClaimed()
    {
        view.AttachmentView.OrNone()?.OnReceiveAllReply();
        CountClaimed();
    }

    [Hears(InboxProxy.GET_SPECIAL_REWARD_LIST)]
    private void ShowPresents(SpecialRewardListVo rewards)
    {
        if (selectedIndex == InboxList.SpecialRewards)
            view.ShowSpecialRewards(rewards);
    }

    private void CountClaimed()
    {
        if (view.AttachmentView.OrNone() is { } list)
            Count(view.menu_inbox.Unread, view.menu_notices.Unread, list.NewCount, view.menu_specialReward.Unread);
    }

    private void Count(int messages, int notices, int attachments, int special = 0)
    {
        (view.menu_inbox.Unread, view.menu_notices.Unread, view.menu_attachment.Unread) = (messages, notices, attachments);
        SendNotification(ApplicationFacade.COMMAND_UPDATE_INBOX_UNREAD, messages + notices + attachments + special);
    }
}
