namespace Game.Shop.Gambling;

[StartupModel(56)]
public sealed class GamblingShopProxy() : Proxy("GamblingShopProxy")
{
    public void RequestGamblingShop() => Visit("PirateboatService.getPirateInfo", []);

    public void RefreshGamblingShop() => Visit("PirateboatService.refreshPirateInfo", []);

    public void Buy(int id) => Visit("PirateboatService.buy", new() { ["id"] = Utils.IntToString(id) });

    private void Visit(string action, Dictionary<string, string?> parameters) => Ask<GamblingShopVO>(action, parameters, reply =>
    {
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_GAMBLING_SHOP, reply);
        if (reply.results.Count > 0)
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, reply.results);
    });
}
