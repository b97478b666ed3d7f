namespace Game.Social.Announcements;

/// <summary>The announcements: their titles on one side, the chosen one on the other. Screens place it where they like.</summary>
public sealed class SystemMessageCon : Component, IRefreshView, ISetByPlayer
{
    /// <summary>The player wants to see announcements that come by themselves.</summary>
    public static bool userOpenStatus = true;

    public SysMessageSummary summaryPrefab = null!;
    public Table messageSummaryRoot = null!;
    public ScrollPanel summarysDragPanel = null!;
    public ViewObject selectLight = null!;
    public Label title = null!;
    public Label content = null!;
    public Label countDown = null!;
    public ScrollPanel dragPanel = null!;

    /// <summary>Says that there is nothing to read.</summary>
    public Label nothing = null!;

    /// <summary>Leads to what the announcement is about.</summary>
    public PictureButton link = null!;

    /// <summary>Hears "OpenSystemMsg" and "CloseSystemMsg".</summary>
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>The player has read one.</summary>
    [SetByCode, NotCopied] public Action? OnRead;

    private readonly List<SysMessageSummary> messageSummarys = [];
    private SystemMessageListVO? data_;
    private SystemMessageVO? curMsg;

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    /// <summary>Something in the list has ended since it was filled.</summary>
    public bool IsOutdated => data_ is { } list && list.Current.Count() < messageSummarys.Count(static row => row.Object.Active);

    public void Refresh() { }

    public void DropEnded() => setMessageList(data_);

    public void setMessageList(SystemMessageListVO? list)
    {
        data_ = list;
        List<SystemMessageVO> messages = [.. list?.Current ?? []];
        int chosen = IsHeld ? messages.FindIndex(message => message.id == curMsg?.id) : 0;
        while (messageSummarys.Count < messages.Count)
        {
            var row = summaryPrefab.Copy(messageSummaryRoot.Object);
            row.OnItemClick = SelectedMsgSummary;
            messageSummarys.Add(row);
        }

        for (int i = 0; i < messageSummarys.Count; i++)
        {
            messageSummarys[i].SetActive(i < messages.Count);
            if (i < messages.Count)
                messageSummarys[i].SetContent(messages[i]);
        }

        nothing.SetActive(messages.Count == 0);
        messageSummaryRoot.Reposition();
        summarysDragPanel.ResetPosition();
        SelectedMsgSummary(messages.Count > 0 ? messageSummarys[Math.Max(chosen, 0)] : null);
    }

    /// <summary>Shows the panel, if there is anything to read, or hides it.</summary>
    public void show(bool isShown)
    {
        if (isShown && data_ is not { hasMsgs: true })
            return;
        SetActive(isShown);
        actionHandler?.handleAction(isShown ? "OpenSystemMsg" : "CloseSystemMsg", data_, Object);
    }

    public void onClose()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        userOpenStatus = false;
        show(false);
    }

    public void OnButtonClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (curMsg is not { targetDetail: { Length: > 0 } target } message)
            return;
        Track("System_Message_Click", message);
        if (message.targetType == "url")
            Browser.Open(target);
        else if (message.targetType == "button" && target == ApplicationFacade.MODULE_EVENT_CENTER)
            GoTo(target, message.postid);
        else if (message.targetType == "button")
            DeckManagerPanelMediator.LeaveParty(() => GoTo(target, message.postid));
    }

    protected override void Frame()
    {
        if (curMsg is { leftTime: > 0 })
            ShowTime(curMsg);
    }

    private static void GoTo(string place, string? position)
    {
        if (string.IsNullOrEmpty(position))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, place);
        else
            ApplicationFacade.Instance.SendNotification(
                ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(place, position));
    }

    private static void Track(string what, SystemMessageVO message) =>
        ProxyManager.GetProxy<ApplicationProxy>()?.SendCommonBILog(what, new Dictionary<string, string> { ["ID"] = Utils.IntToString(message.id) });

    private void SelectedMsgSummary(SysMessageSummary? row)
    {
        curMsg = row?.messageVo;
        selectLight.Active = curMsg != null;
        title.Text = curMsg?.title;
        content.Text = curMsg?.body;
        countDown.SetActive(curMsg is { leftTime: >= 0 });
        link.SetActive(curMsg is { targetType: "url" or "button", targetDetail.Length: > 0 });
        dragPanel.ResetPosition();
        if (row == null || curMsg == null)
            return;

        selectLight.SetParent(row.Object);
        selectLight.LocalPosition = Vector3.Zero;
        row.go_newTip.Active = false;
        ShowTime(curMsg);
        if (!curMsg.IsRead)
            Track("System_Message_View", curMsg);
        ProxyManager.GetProxy<PlayerSettingsProxy>()?.SystemMsgAddRead(Utils.IntToString(curMsg.id), data_);
        OnRead?.Invoke();
    }

    private void ShowTime(SystemMessageVO message) =>
        countDown.Text = TimeRecoverLabel.FormatTime(Math.Max(message.leftTime - (int)(Clock.RealTime - data_!.ReceivedAt), 0));
}
