namespace Game.Home.SideBar;

/// <summary>
/// The side tool bar: a column of buttons that changes with the screen, the player's gems above it and a title. It knows
/// no screen; menus come from <see cref="ToolBarPanelMediator"/>.
/// </summary>
public sealed partial class ToolBarPanelView : Component
{
    /// <summary>The height for which the distance of the buttons is reckoned.</summary>
    private const float ColumnHeight = 640;

    private const float ButtonsInView = 4.1f;
    private const float LowestButtonInView = 2.5f;

    /// <summary>How far a click on an arrow moves the strip.</summary>
    private const int ButtonsPerScroll = 4;
    private const float GroundMargin = 8;

    /// <summary>From the middle of a button to the edge of its icon.</summary>
    private const float IconReach = 28;

    /// <summary>Buttons further apart than this stand on grounds of their own.</summary>
    private const float WidestGap = 1.5f;

    public ToolBarTemplate template = null!;

    /// <summary>The strip with the buttons, and what stands behind them to be dragged.</summary>
    public ScrollPanel train = null!;
    public ViewObject dragCollider = null!;

    /// <summary>Stands behind a run of buttons, as high as they need.</summary>
    public Widget groundTemplate = null!;

    /// <summary>Say that the strip goes on there.</summary>
    public ViewObject moreAbove = null!;
    public ViewObject moreBelow = null!;

    public GemCounter userGems = null!;
    public GemCounter worldGems = null!;

    /// <summary>The gems and the way to more of them.</summary>
    public ViewObject btnBuyMore = null!;

    /// <summary>The ground of the gems. The first button hangs its height below the strip's upper end.</summary>
    public Widget headStore = null!;

    public TopStatusBar m_topBar = null!;

    /// <summary>From the upper edge of the screen; a larger one brings the buttons closer together.</summary>
    public float distFromTopScreen = 180;

    private readonly List<ToolBarTemplate> toolList = [];
    private readonly List<Widget> grounds = [];
    private Vector3 trainStart;

    /// <summary>A button was clicked; the event's data is its <see cref="ToolBarItemVO"/>.</summary>
    public event EventHandler? clickHandler;

    /// <summary>What lies between two buttons at neighbouring positions.</summary>
    public float spacing { get; private set; } = 160;

    /// <summary>The buttons made so far; a menu uses them from the first on.</summary>
    public IReadOnlyList<ToolBarTemplate> Tools => toolList;

    private float HeadHeight => headStore.LocalScale.Y;

    public void SetBuyMore(bool show) => btnBuyMore.Active = show;

    /// <summary>Shows the title of a screen, or none.</summary>
    public void SetTopBar(TopStatusBarVO? title)
    {
        m_topBar.SetActive(title != null);
        if (title != null)
            m_topBar.ShowTitle(true, string.IsNullOrEmpty(title.titleName) ? DataStr.getString(title.titleKey ?? "") : title.titleName);
    }

    public void UpdateGems(int gems, int worldgems)
    {
        userGems.CountTo(gems);
        worldGems.CountTo(worldgems);
    }

    /// <summary>Gives a button to the tutorial, scrolled into view; none when no button opens this module.</summary>
    public ViewObject? PingMenuByName(string moduleName)
    {
        // Hidden buttons still have the item of an earlier menu, or of the other quest mode.
        if (toolList.Find(tool => tool.Object.Active && tool.data?.moduleName == moduleName) is not { } found)
            return null;
        pingPosition = found.data!.position;
        ScrollToPing();
        return found.button.Object;
    }

    public void OnClickBuyMore()
    {
        SoundHelper.PlaySFX(SoundName.TAP_SIDEBAR);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_BUY_GEMS);
    }

    protected override void Created()
    {
        spacing = (ColumnHeight - distFromTopScreen - HeadHeight) / ButtonsInView - 6;
        float height = train.ClipCenter.Y + Screen.Height;
        train.ClipRange = new Vector4(train.ClipCenter.X, -height / 2, train.ClipSize.X, height);
        trainStart = train.LocalPosition;
        train.OnMovingEvent += _ => ShowWhereMoreIs();
        SetBuyMore(false);
        m_topBar.SetActive(false);
        HideNow();
        // Home learns only after the column has come that the first quests are done.
        Follow(() => PlayerInfoProxy.Instance is { cur_region: > 0 }, _ => ShowEffect());
    }

    private void SetContent(IReadOnlyList<ToolBarItemVO> items)
    {
        shownTags.Clear();
        itemCount = items.Count;
        ResetButtonClickHandler();
        CreateTools(items.Count);
        for (int i = 0; i < items.Count; i++)
            ShowItem(toolList[i], items[i]);
        pingPosition = 0;
        ScrollToStart();
        FitColumn();
    }

    private void CreateTools(int count)
    {
        dragCollider.Active = count > 0;
        while (toolList.Count < count)
        {
            var tool = template.Copy(train.Object);
            tool.clickHandler = OnItemClick;
            toolList.Add(tool);
        }

        foreach (var tool in toolList)
            tool.SetActive(false);
    }

    private void ShowItem(ToolBarTemplate tool, ToolBarItemVO item)
    {
        tool.LocalPosition = item.position >= 0 ? new Vector3(0, -HeadHeight - item.position * spacing, -1) : Vector3.Zero;
        tool.SetActive(!IsFoilBeforeItsTime(item));
        tool.ShowCircleLight(false);
        tool.SetEnabled(true);
        tool.SetContent(item);
    }

    private static bool IsFoilBeforeItsTime(ToolBarItemVO item) =>
        (item.moduleName, item.tag)
            is (ApplicationFacade.MODULE_CARD_FOIL, "foil") or (ApplicationFacade.CARD_BROWSER_SWITCH_FOIL, "card_browser_foil")
        && PlayerInfoProxy.GetPlayerInfo()?.level < CardFoilView.UnlockLevel;

    private void ScrollToStart()
    {
        train.StopSpring();
        train.momentum = Vector3.Zero;
        train.MoveRelative(trainStart - train.LocalPosition);
    }

    /// <summary>The column reaches from the first to the last button that is shown. One that scrolls has a single ground.</summary>
    private void FitColumn()
    {
        float[] places = [.. toolList.Where(tool => tool.Object.Active).Select(tool => tool.data!.position * spacing).Order()];
        float end = places.LastOrDefault() + 2 * HeadHeight;
        var window = train.ClipBox;
        train.bounds = new Box2(window.Left, -end, window.Right, 0);
        grounds.ForEach(ground => ground.SetActive(false));
        if (end > window.Height)
            PlaceGround(0, 0, window.Height);
        else
            PlaceGrounds(places);
        ShowWhereMoreIs();
    }

    private void PlaceGrounds(float[] places)
    {
        int count = 0;
        int first = 0;
        for (int i = 0; i < places.Length; i++)
        {
            if (i + 1 < places.Length && places[i + 1] - places[i] < WidestGap * spacing)
                continue;
            PlaceGround(count++, places[first], places[i] - places[first] + 2 * HeadHeight);
            first = i + 1;
        }
    }

    private void PlaceGround(int index, float above, float height)
    {
        if (index == grounds.Count)
            grounds.Add(groundTemplate.Copy(dragCollider));
        var ground = grounds[index];
        ground.SetActive(true);
        ground.LocalPosition = new Vector3(0, -above, 0);
        ground.LocalScale = groundTemplate.LocalScale with { Y = height + GroundMargin };
    }

    private void ShowWhereMoreIs()
    {
        // Less than this is only the room around the first and the last button.
        float room = HeadHeight / 2;
        moreAbove.Active = train.ClipBox.Top < train.bounds.Top - room;
        moreBelow.Active = train.ClipBox.Bottom > train.bounds.Bottom + room;

        // No name peeks out under the arrows without its button.
        foreach (var tool in toolList)
            tool.ShowTexts(tool.LocalPosition.Y < train.ClipBox.Top + IconReach && tool.LocalPosition.Y > train.ClipBox.Bottom - IconReach);
    }

    private void ScrollUp() => ScrollBy(-Math.Clamp(train.bounds.Top - train.ClipBox.Top, 0, ButtonsPerScroll * spacing));

    private void ScrollDown() => ScrollBy(Math.Clamp(train.ClipBox.Bottom - train.bounds.Bottom, 0, ButtonsPerScroll * spacing));

    private void ScrollBy(float way) => train.SpringTo(train.LocalPosition + new Vector3(0, way, 0));

    private void ScrollToPing()
    {
        if (pingPosition <= LowestButtonInView)
            return;
        train.MoveRelative(new Vector2(0, (pingPosition - LowestButtonInView) * spacing));
        pingPosition = 0;
    }

    private void OnItemClick(object? sender, EventArgs arguments)
    {
        if (sender is ToolBarTemplate { data: { } item })
            clickHandler?.Invoke(this, new SimpleEventArgs(item));
    }
}
