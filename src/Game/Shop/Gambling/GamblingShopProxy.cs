namespace Game.Shop.Gambling;

[StartupModel(56)]
public class GamblingShopProxy() : BaseProxy("GamblingShopProxy")
{
    public void RequestGamblingShop() => Ask(GenDic("PirateboatService.getPirateInfo", "api/pirateboat/pirate.php"));

    public void RefreshGamblingShop() => Ask(GenDic("PirateboatService.refreshPirateInfo", "api/pirateboat/refresh.php"));

    public void Buy(int id)
    {
        Dictionary<string, string?> form = GenDic("PirateboatService.buy");
        form["id"] = Utils.IntToString(id);
        Ask(form);
    }

    private void Ask(Dictionary<string, string?> form) => Post<GamblingShopVO>(form, reply =>
    {
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_GAMBLING_SHOP, reply);
        if (reply.results.Count > 0)
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, reply.results);
    });
}
