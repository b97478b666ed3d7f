namespace Game.App.Container;

// Short ways to the bars around the screens.
public partial class MainContainer
{
    /// <summary>The side tool bar.</summary>
    public ToolBarPanelView? toolBarPanel;

    /// <summary>The bar of stamina and mana.</summary>
    public ABP? apBp;

    public static void ActiveApBp(bool bShow) => instance?.apBp.OrNone()?.SetActive(bShow);

    /// <summary>Takes the tool bar away at once.</summary>
    public static void HideSideBar(bool bHideBuyMore = true, Action<ViewObject>? cb = null) =>
        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bNow = true, bHideBuyMore = bHideBuyMore, cb = cb });

    /// <summary>Lets the tool bar and the top bar slide away.</summary>
    public static void MoveDownSidebar(Action<ViewObject>? cb = null) =>
        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bHideBuyMore = true, bHideTopBar = true, cb = cb });

    /// <summary>Shows the tool bar with a menu.</summary>
    public static void MoveUpSideBar(string? modName)
    {
        if (!string.IsNullOrEmpty(modName))
            Send(ApplicationFacade.SHOW_SIDE_TOOL_BAR, modName);
    }

    public static void EnableSideButtonByTag(string tag, bool enabled = true) =>
        Send(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(tag, !enabled));

    private static void Send(string notification, object? body = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body);
}
