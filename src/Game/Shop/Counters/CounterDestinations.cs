namespace Game.Shop.Counters;

[Destinations]
internal static class CounterDestinations
{
    [GoTo(ApplicationFacade.MODULE_SHOP)]
    private static void OpenGoods() => Open(ShopIndex.Items);

    [GoTo(ApplicationFacade.MODULE_SHOP_EXCHANGE)]
    private static void OpenExchange() => Open(ShopIndex.Exchange);

    /// <param name="link">Three parts joined by underscores: anything, the tab, and the entry to scroll to.</param>
    [OpenWith(ApplicationFacade.MODULE_SHOP)]
    private static void OpenAt(string? link)
    {
        (int tab, ShopView.focusId) =
            link?.Split('_') is [_, var second, var third] ? (Utils.NumberOf(second) ?? 0, Utils.NumberOf(third) ?? 0) : (0, -1);
        Open(tab);
    }

    [OpenWith(ApplicationFacade.MODULE_SHOP2)]
    private static void OpenByOtherName(string? link) => OpenAt(link);

    [OpenWith(MapEntries.PirateBoat)]
    private static void BoardBoat(string? _) => ProxyManager.GetProxy<GamblingShopProxy>()?.RequestGamblingShop();

    private static void Open(int tab)
    {
        ShopView.openIdx = tab;
        CommonProxyProvider.ItemProxy?.GetShopList();
    }
}
