namespace LocalServer.Inventory;

public static class GiftBoxActions
{
    [Action("GiftBoxService.getGifts")]
    public static void GetGifts(Request request, JsonObject reply) =>
        request.Player.Section<GiftBox>().Describe(request.Player, reply);

    [Action("GiftBoxService.receiveGift")]
    public static void ReceiveGift(Request request, JsonObject reply) =>
        request.Player.Section<GiftBox>().Collect(request.Player, request.Int("giftGid"), reply);

    [Action("GiftBoxService.receiveAllGifts")]
    public static void ReceiveAllGifts(Request request, JsonObject reply) => request.Player.Section<GiftBox>().CollectAll(request.Player, reply);
}
