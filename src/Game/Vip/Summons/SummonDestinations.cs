namespace Game.Vip.Summons;

[Destinations]
internal static class SummonDestinations
{
    [GoTo(ApplicationFacade.MODULE_GACHA)]
    private static void Open() => OpenAt(GachaProxy.NoFocus);

    [OpenWith(ApplicationFacade.MODULE_GACHA)]
    private static void OpenAt(string? focus) => ProxyManager.GetProxy<GachaProxy>()?.OpenOffers(focus);

    [GoTo(ApplicationFacade.MODULE_GACHA_EVENT)]
    private static void ShowRecent() => ProxyManager.GetProxy<GachaProxy>()?.GetGachaEvent();
}
