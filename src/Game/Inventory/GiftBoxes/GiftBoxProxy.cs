namespace Game.Inventory.GiftBoxes;

/// <summary>Lists and claims the gifts.</summary>
[StartupModel(21)]
public class GiftBoxProxy() : BaseProxy(NAME)
{
    public const string NAME = "GiftBoxProxy";

    public void GetGiftBox() => Post<GiftBoxVO>(
        GenDic("GiftBoxService.getGifts", RequestConsts.Gateway), reply => SendNotification(ApplicationFacade.MODULE_GIFT_BOX, reply));

    public void ClaimItem(int giftGid)
    {
        Dictionary<string, string?> form = GenDic("GiftBoxService.receiveGift", RequestConsts.Gateway);
        form["giftGid"] = Utils.IntToString(giftGid);
        Claim(form);
    }

    public void ClaimAllItem() => Claim(GenDic("GiftBoxService.receiveAllGifts", RequestConsts.Gateway));

    private void Claim(Dictionary<string, string?> form) =>
        Post<GiftBoxResultVO>(form, reply => SendNotification(ApplicationFacade.MODULE_GIFT_BOX_RESULT, reply));
}
