namespace Game.Social.Inbox;

/// <summary>The inbox: a tab for each list, the rows of the selected one, and a footer for what is checked.</summary>
[StartupView(64, ApplicationFacade.MODULE_INBOX)]
public sealed class InboxPanelView : Component
{
    private const float RowStep = 80;
    private const string AttachmentListPath = "Prefabs/AttachmentListView";

    public InboxMsgItem msgItemPrefab = null!;
    public BlackListItem blackListItemPrefab = null!;
    public InboxSpecialRewardItem specialRewradPrefab = null!;

    /// <summary>Parent of the rows; the first one's middle is its place.</summary>
    public ViewObject mRoot = null!;

    public ScrollPanel dragPanel = null!;

    /// <summary>The list of presents, which has more room.</summary>
    public ViewObject presents = null!;

    public ScrollPanel presentsPanel = null!;
    public ViewObject presentsRoot = null!;
    public InboxFooter footer = null!;
    public InboxTab menu_inbox = null!;
    public InboxTab menu_notices = null!;
    public InboxTab menu_attachment = null!;
    public InboxTab menu_specialReward = null!;
    public ViewObject noMail = null!;
    public ViewObject AttachmentViewRoot = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>The rows are notices.</summary>
    private bool noticeInbox;

    public AttachmentsListView? AttachmentView { get; private set; }

    private IEnumerable<InboxMsgItem> CheckedRows => mRoot.GetAll<InboxMsgItem>().Where(row => row.mChecker.IsChecked);

    public void Report(string action, object? data = null) => actionHandler?.handleAction(action, data, this);

    public void ClearTable()
    {
        mRoot.DestroyChildren();
        presentsRoot.DestroyChildren();
        presents.Active = false;
        AttachmentViewRoot.DestroyChildren();
        AttachmentView = null;
        noMail.Active = noticeInbox = false;
        footer.checkAllFlag = false;
        footer.GoDown();
        dragPanel.resetPosition = presentsPanel.resetPosition = true;
    }

    public void UpdateInbox(GetInboxVO list) => MakeRows(list.mails, msgItemPrefab, (row, mail) => row.SetContent(mail));

    public void UpdateNotification(GetNotificationVO list)
    {
        MakeRows(list.notifiactions, msgItemPrefab, (row, notice) => row.SetNotificationItems(notice));
        noticeInbox = true;
    }

    public void UpdateBlackList(GetBlackListVO? list) => MakeRows(list?.blackList ?? [], blackListItemPrefab, (row, entry) => row.SetContent(entry));

    public void UpdateAttachment(AttachmentsVO list)
    {
        ClearTable();
        if (list.Attachments == null)
            return;
        AttachmentView = Resources.Template(AttachmentListPath)!.Copy(AttachmentViewRoot).Get<AttachmentsListView>()!;
        AttachmentView.SetContent(list);
        noMail.Active = list.Attachments.Count == 0;
    }

    public void ShowSpecialRewards(SpecialRewardListVo list)
    {
        ClearTable();
        presents.Active = true;
        float top = RowStep / 2;
        foreach (var reward in list.rewardList ?? [])
        {
            var entry = specialRewradPrefab.Copy(presentsRoot, new Vector3(0, top, 0));
            entry.OnCollectClick += SpecialRewardCollect;
            entry.SetContent(reward);
            DragsPanel.AddTo(entry.Object);
            top -= Bounds.Of(entry, presentsRoot).Height;
        }

        noMail.Active = list.rewardList is not { Count: > 0 };
    }

    /// <summary>A claim has failed after all.</summary>
    public void RestoreSpecialReward(int id)
    {
        menu_specialReward.Unread++;
        presentsRoot.GetAll<InboxSpecialRewardItem>(hiddenToo: true).Find(entry => entry.itemId == id)?.ShowCollected(false);
    }

    /// <summary>The footer is up while anything is checked.</summary>
    public void OnCheckboxToggle()
    {
        var boxes = mRoot.GetAll<ItemChecker>();
        int count = boxes.Count(box => box.IsChecked);
        footer.checkAllFlag = count > 0 && count == boxes.Count;
        if (count == 0)
            footer.GoDown();
        else
            footer.RaiseUp(canBlock: !CheckedRows.Any(row => row.data is { } mail && (mail.type == MailItemVO.PUBLIC || mail.OtherUid() == 0)));
    }

    public List<int> GetSelectedMailIds() => [.. CheckedRows.Select(row => row.Id)];

    /// <summary>Of sent mail, the recipients.</summary>
    public List<int> GetSelectedSenders() => [.. CheckedRows.Select(row => row.data).OfType<MailItemVO>().Select(mail => mail.OtherUid()).Distinct()];

    public List<int> GetUnblockList() => [.. mRoot.GetAll<BlackListItem>().Where(row => row.mChecker.IsChecked).Select(row => row.data.uid)];

    public void OnAttachmentClick()
    {
        menu_attachment.Select();
        Select("ac_attachment_get_inbox");
    }

    private void OnHomeClick() => Report("ac_go_home");

    private void OnComposeClick() => Report("ac_mail_compose");

    private void OnBlockClick() => Report("ac_mail_block");

    private void OnUnBlockClick() => Report("ac_mail_unblock");

    private void OnInboxClick() => Select("ac_mail_get_inbox", footer.RaiseInbox);

    private void OnSentClick() => Select("ac_mail_get_sent", footer.RaiseInbox);

    private void OnNotificationsClick() => Select("ac_notification_get_inbox", footer.RaiseNotice);

    private void OnBlacklistClick() => Select("ac_mail_get_blacklist", footer.RaiseBlackList);

    private void EnterSpecialReward() => Select("ac_special_reward_get_inbox");

    private void OnDeleteClick() => Report(noticeInbox ? "ac_notice_delete" : "ac_mail_delete");

    private void OnCheckAllClick(bool isChecked)
    {
        foreach (var box in mRoot.GetAll<ItemChecker>())
            box.Toggle(isChecked);
        OnCheckboxToggle();
    }

    /// <summary>The old rows go at once, so that a failed request doesn't leave them under another tab's name.</summary>
    private void Select(string action, Action? layOutFooter = null)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ClearTable();
        layOutFooter?.Invoke();
        Report(action);
    }

    private void SpecialRewardCollect(int id)
    {
        menu_specialReward.Unread--;
        Report("ac_special_reward_collect", id);
    }

    private void MakeRows<TRecord, TRow>(List<TRecord> records, TRow template, Action<TRow, TRecord> fill) where TRow : Component
    {
        ClearTable();
        foreach ((int i, var record) in records.Index())
        {
            var row = template.Copy(mRoot, new Vector3(0, -RowStep * i, 0));
            fill(row, record);
            DragsPanel.AddTo(row.Object);
        }

        noMail.Active = records.Count == 0;
    }
}
