namespace Game.Home.SideBar;

/// <summary>Short ways to give the side tool bar a menu.</summary>
public static class ToolBarPanelHelper
{
    public static void SetToolBarPanel(string menuName) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, menuName);

    public static void SetToolBarPanel(MenuVO menu) =>
        ApplicationFacade.Instance.SendNotification(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO, menu);
}
