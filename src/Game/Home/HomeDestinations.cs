namespace Game.Home;

/// <summary>The ways to the home screen's own places.</summary>
[Destinations]
internal static class HomeDestinations
{
    /// <summary>The home screen opens when its data has arrived.</summary>
    [GoTo(ApplicationFacade.MODULE_HOME)]
    private static void GoHome() => ProxyManager.GetProxy<HomeProxy>()?.loadInfo(forceload: false);

    [GoTo(ApplicationFacade.GET_LOGIN_REWARD_FROM_PROFILE)]
    private static void ShowLoginRewards() =>
        ProxyManager.GetProxy<ApplicationProxy>()?.manualShowLoginRewards();

    [OpenWith(ApplicationFacade.MODULE_EVENT_CENTER)]
    [GoTo(ApplicationFacade.MODULE_EVENT_CENTER)]
    private static void OpenEvents(string? focus)
    {
        EventCenterProxy.focusPosId = focus;
        ProxyManager.GetProxy<EventCenterProxy>()?.GetEventCenter();
    }
}
