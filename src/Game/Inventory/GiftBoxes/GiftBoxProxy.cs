namespace Game.Inventory.GiftBoxes;

/// <summary>Lists and claims the gifts.</summary>
[StartupModel(21)]
public sealed class GiftBoxProxy() : Proxy(NAME)
{
    public const string NAME = "GiftBoxProxy";

    public void GetGiftBox() => Ask<GiftBoxVO>(
        "GiftBoxService.getGifts", [], reply => SendNotification(ApplicationFacade.MODULE_GIFT_BOX, reply));

    public void ClaimItem(int giftGid) => Claim("GiftBoxService.receiveGift", new() { ["giftGid"] = Utils.IntToString(giftGid) });

    public void ClaimAllItem() => Claim("GiftBoxService.receiveAllGifts", []);

    private void Claim(string action, Dictionary<string, string?> gift) =>
        Ask<GiftBoxResultVO>(action, gift, reply => SendNotification(ApplicationFacade.MODULE_GIFT_BOX_RESULT, reply));
}
