namespace Game.Home;

/// <summary>The ways to the home screen's own places.</summary>
[Destinations]
internal static class HomeDestinations
{
    [GoTo(ApplicationFacade.MODULE_EVENT_CENTER)]
    [OpenWith(ApplicationFacade.MODULE_EVENT_CENTER)]
    private static void OpenEvents(string? focus)
    {
        EventCenterProxy.focusPosId = focus;
        ProxyManager.GetProxy<EventCenterProxy>(EventCenterProxy.NAME)?.GetEventCenter();
    }
}
