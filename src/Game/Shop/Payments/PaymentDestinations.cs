namespace Game.Shop.Payments;

[Destinations]
internal static class PaymentDestinations
{
    [OpenWith(ApplicationFacade.MODULE_BUY_GEMS)]
    private static void OpenAt(string? row) => PaymentProxy.OpenShopAt(row ?? "");
}
