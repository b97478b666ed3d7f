namespace Game.Home;

[Destinations]
internal static class HomeDestinations
{
    /// <summary>The home screen opens when its data has arrived.</summary>
    [GoTo(ApplicationFacade.MODULE_HOME)]
    private static void GoHome() => ProxyManager.GetProxy<HomeProxy>(HomeProxy.NAME)?.loadInfo(forceload: false);
}
