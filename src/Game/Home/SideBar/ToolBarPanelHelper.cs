namespace Game.Home.SideBar;

/// <summary>Short ways to give the side tool bar a menu, and to choose among its buttons.</summary>
public static class ToolBarPanelHelper
{
    public static void SetToolBarPanel(string menuName) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, menuName);

    public static void SetToolBarPanel(MenuVO menu) =>
        ApplicationFacade.Instance.SendNotification(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO, menu);

    /// <summary>Shows or hides a button of the present menu.</summary>
    public static void ShowButton(string tag, bool isShown) => ApplicationFacade.Instance.SendNotification(
        isShown ? ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG : ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, tag);
}
