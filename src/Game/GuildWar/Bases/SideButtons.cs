namespace Game.GuildWar.Bases;

internal static class SideButtons
{
    /// <summary>Where the middle of a base belongs on the screen: on a narrow one the side bar would cover its last column.</summary>
    public static readonly Vector2 MiddleBeside = new(-28, 0);

    /// <summary>Shows or hides a button of the side bar's present menu.</summary>
    public static void Show(string tag, bool show) => ApplicationFacade.Instance.SendNotification(
        show ? ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG : ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, tag);
}
