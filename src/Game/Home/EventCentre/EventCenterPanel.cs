namespace Game.Home.EventCentre;

/// <summary>
/// The event centre: a list of what is on and, for the selected event, what it is about, what it pays and the way there.
/// Events that reward spending show how far the player has come instead.
/// </summary>
public sealed partial class EventCenterPanel : Component, IRefreshView, ISetByPlayer
{
    private const int EntriesInWindow = 6;
    private const float WindowHeight = 492;

    public PictureButton goNow = null!;
    public Label eventName = null!;
    public OTA_Texture banner = null!;
    public OTA_Texture emblem = null!;

    /// <summary>What an event that rewards spending is about.</summary>
    public Label spendingText = null!;

    /// <summary>The list of events.</summary>
    public ScrollPanel dragPanel = null!;
    public Table table = null!;
    public EventItem eventItemPrefab = null!;

    public Grid grid = null!;
    public EventRewardItem eventRewardItemPrefab = null!;

    /// <summary>Banner and name, above either kind of content.</summary>
    public ViewObject heading = null!;
    public ViewObject objNormalContent = null!;
    public EventConsumptionView consumptionContent = null!;

    /// <summary>Says that nothing is on.</summary>
    public ViewObject emptyNote = null!;

    private readonly List<EventItem> eventList = [];
    private readonly List<EventRewardItem> eventRewardItemList = [];
    private EventItem? mActiveItem;

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    /// <summary>The selected entry; setting it shows its event.</summary>
    [SetByCode, NotCopied]
    public EventItem? ActiveItem
    {
        get => mActiveItem;
        set
        {
            mActiveItem = value;
            foreach (var entry in eventList)
                entry.IsHighlighted = entry == value;
            ShowEvent(value?.data);
        }
    }

    /// <summary>
    /// Shows the events that still run, with one of them selected: that of the id, if it isn't 0, or the one in focus, or the first.
    /// </summary>
    public void SetContent(EventCenterVO? events, int eventId)
    {
        int selected = IsHeld ? mActiveItem?.data?.id ?? 0 : 0;
        ClearEventsList();
        EventItem? wanted = null;
        foreach (var info in events?.EventItems?.Where(info => !info.IsOver) ?? [])
        {
            var entry = eventItemPrefab.Copy(table.Object);
            entry.SetContent(info);
            entry.onEventItemClick = OnItemClick;
            eventList.Add(entry);
            if (selected != 0
                ? info.id == selected
                : (eventId != 0 && info.id == eventId) || (EventCenterProxy.focusPosId is { Length: > 0 } focus && focus == info.posID))
                wanted = entry;
        }

        ActiveItem = wanted ?? eventList.FirstOrDefault();
        emptyNote.Active = eventList.Count == 0;
        table.Reposition();
        dragPanel.ResetPosition();
        if (wanted != null)
            ScrollTo(eventList.IndexOf(wanted));
    }

    public void Refresh()
    {
        foreach (var entry in eventList)
            entry.RefreshEventCenterIcon();
        ActiveItem = mActiveItem;
    }

    public void ClearEventsList()
    {
        foreach (var entry in eventList)
            entry.Object.DestroyNow();
        eventList.Clear();
        mActiveItem = null;
    }

    public void OnItemClick(EventItem entry)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ActiveItem = entry;
    }

    /// <summary>Leads to where the selected event takes place.</summary>
    public void OnGoNowClick()
    {
        if (mActiveItem?.data is { direct: { Length: > 0 } module } info)
            DeckManagerPanelMediator.LeaveParty(() => GoTo(module, info));
    }

    private void GoTo(string module, EventItemInfo info)
    {
        var facade = ApplicationFacade.Instance;
        facade.SendNotification(ApplicationFacade.NOTIFICATION_UPDATE_SEED_USEROFFER, 0);
        if (string.IsNullOrEmpty(info.posID))
            facade.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
        else
            facade.SendNotification(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(module, info.posID));
        if (module == "GoogleQuest")
            OnGoogleQuestClick();
    }

    public void OnGoogleQuestClick()
    {
        if (GoogleGameCenter.Instance.IsAuthenticated())
            GoogleGameCenter.Instance.StartGPGS();
        else
            GoogleGameCenter.Instance.ManualAuthenticate();
    }

    private void ScrollTo(int index)
    {
        dragPanel.MoveRelative(new Vector2(0, index / EntriesInWindow * WindowHeight));
        dragPanel.RestrictWithinBounds(instant: true);
    }

    private void ShowEvent(EventItemInfo? info)
    {
        heading.Active = info != null;
        objNormalContent.Active = info is { consumptionInfo: null };
        consumptionContent.SetActive(info is { consumptionInfo: not null });
        if (info == null)
            return;
        banner.SetEventCenterIcon(info.img3);
        emblem.SetEventCenterIcon(info.img2);
        eventName.Text = info.name;
        spendingText.Text = info.consumptionInfo == null ? "" : info.content;
        if (info.consumptionInfo is { } spending)
            consumptionContent.SetContent(spending);
        else
            UpdateRightPanel(info);
    }

    private void UpdateRightPanel(EventItemInfo info)
    {
        SetText(info.limit, desText);
        desText.Text = info.content;
        textPanel.ResetPosition();
        UpdateRewards(info);
        goNow.SetActive(!string.IsNullOrEmpty(info.direct));
    }

    private void UpdateRewards(EventItemInfo info)
    {
        foreach (var reward in eventRewardItemList)
            reward.Object.DestroyNow();
        eventRewardItemList.Clear();
        foreach (var reward in info.rewards?.Where(reward => reward.RewardCount > 0) ?? [])
        {
            var cell = eventRewardItemPrefab.Copy(grid.Object);
            cell.SetContent(reward);
            eventRewardItemList.Add(cell);
        }

        grid.repositionNow = true;
    }
}
