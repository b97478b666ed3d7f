namespace Game.Home.HomeScreen;

/// <summary>The column or row of timed events on the home screen. It can be folded to its first icon.</summary>
public sealed class HomePanelEventManager : Component
{
    private const float FoldSeconds = 0.3f;

    private static readonly Vector3 OutOfSight = new(9999, 9999, 0);

    /// <summary>The place of the first icon when they stand in a row, from that in the column.</summary>
    private static readonly Vector3 ToRow = new(148, -82, 0);

    public HomeEventInfo homeEventPrefab = null!;

    /// <summary>The icons stand in here.</summary>
    public Grid grid = null!;

    /// <summary>Folds them; points where the icons will go.</summary>
    public Sprite handle = null!;

    /// <summary>The icons made so far; surplus ones are hidden.</summary>
    private readonly List<HomeEventInfo> homeEventList = [];

    private List<ViewObject> m_childEventItems = [];
    private TimeStamp? timeStamp;
    private bool m_isExtend = true;
    private bool isRow;

    /// <summary>That of the row while the icons hang in a column, and the other way round. The row grows to the left.</summary>
    private float otherCellWidth = -102;

    public IReadOnlyList<HomeEventInfo> Icons => homeEventList;

    /// <summary>Shows the events that are left. Their times are those of the last display, less what has passed since.</summary>
    public void SetEvents(IReadOnlyList<HomePanelVO.EventInfoVO?>? entries, LoadInfoVO? vo)
    {
        if (entries == null)
            return;
        if (entries.Count > homeEventList.Count)
        {
            while (homeEventList.Count < entries.Count)
                homeEventList.Add(Make());
            CollectChildren();
        }

        SetEventContent(entries, vo);
        ExtendChildItem(true);
    }

    /// <summary>New times have arrived; they count from now.</summary>
    public void UpdateTimeStamp()
    {
        timeStamp ??= new TimeStamp();
        timeStamp.UpdateStartTime();
    }

    public void OnExtendClick() => ExtendChildItem(!m_isExtend);

    public void ExtendChildItem(bool expand)
    {
        m_isExtend = expand;
        handle.SetActive(homeEventList.Count(icon => icon.Object.Active) > 1);
        handle.LocalAngles = new Vector3(0, 0, (expand ? 180 : 0) - (isRow ? 90 : 0));
        if (expand)
        {
            // An icon on its way to the fold would arrive there after all.
            m_childEventItems.ForEach(item => Tween.StopAll(item));
            ResetPosition();
            return;
        }

        var first = m_childEventItems.Find(static item => item.Active);
        foreach (var item in m_childEventItems)
            Tween.Move(item, Vector3.Zero, FoldSeconds).OnDone(() => item.LocalPosition = item == first ? Vector3.Zero : OutOfSight);
    }

    public void ResetPosition() => grid.Reposition();

    /// <summary>The panorama has its places where the column would hang, and no tool bar: there the icons stand in a row above them.</summary>
    public void LayOut(bool asRow)
    {
        if (isRow == asRow)
            return;
        isRow = asRow;
        LocalPosition += asRow ? ToRow : -ToRow;
        grid.Arrangement = asRow ? Arrangement.Horizontal : Arrangement.Vertical;
        (grid.CellWidth, otherCellWidth) = (otherCellWidth, grid.CellWidth);
        ExtendChildItem(m_isExtend);
    }

    public void SetEventItem(HomeEventInfo? icon, HomePanelVO.EventInfoVO? entry, LoadInfoVO? vo)
    {
        if (icon == null)
            return;
        icon.SetActive(entry != null);
        icon.SetEventItem(entry, vo);
    }

    protected override void Enabled() => CollectChildren();

    private HomeEventInfo Make()
    {
        var icon = homeEventPrefab.Copy(grid.Object);
        icon.OnTimeUpEvent = EventItemTimeUp;
        icon.Click += OnItemClick;
        return icon;
    }

    private void SetEventContent(IReadOnlyList<HomePanelVO.EventInfoVO?> entries, LoadInfoVO? vo)
    {
        timeStamp ??= new TimeStamp();
        int passed = timeStamp.GetTimeSpan(restart: true);
        // An icon whose time is over takes its entry out of the list while this goes on.
        var left = new Queue<HomePanelVO.EventInfoVO>(entries.OfType<HomePanelVO.EventInfoVO>());
        foreach (var icon in homeEventList)
        {
            left.TryDequeue(out var entry);
            if (entry != null)
                entry.countDown -= passed;
            SetEventItem(icon, entry, vo);
        }
    }

    private void EventItemTimeUp(HomeEventInfo icon, HomePanelVO.EventInfoVO entry)
    {
        ExtendChildItem(m_isExtend);
        ApplicationFacade.Instance.SendNotification(HomePanelMediator.HOME_EVENT_TIME_UP, entry);
    }

    private void OnItemClick(object? sender, SimpleEventArgs click)
    {
        if (click.data is not HomePanelVO.EventInfoVO entry)
            return;
        string notification = HomeEventConfig.Instance.GetEventMessage(entry.eventType);
        if (notification != "")
            SideBarClickCommand.Open(notification, Utils.IntToString(entry.subtype));
    }

    private void CollectChildren() => m_childEventItems = [.. grid.Object.Children.Where(child => child.IsAlive())];
}
