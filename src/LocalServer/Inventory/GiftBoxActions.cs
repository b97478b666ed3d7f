namespace LocalServer.Inventory;

public static class GiftBoxActions
{
    [Action("GiftBoxService.getGifts")]
    public static void GetGifts(Request request, JsonObject reply) =>
        request.Player.Section<GiftBox>().Describe(request.Player, reply);

    [Action("GiftBoxService.receiveGift")]
    public static void ReceiveGift(Request request, JsonObject reply)
    {
        int gid = request.Int("giftGid");
        request.Player.Section<GiftBox>().Collect(request.Player, gid);
        reply["gifts"] = new JsonArray(gid);
    }

    [Action("GiftBoxService.receiveAllGifts")]
    public static void ReceiveAllGifts(Request request, JsonObject reply) =>
        reply["gifts"] = Wire.List(request.Player.Section<GiftBox>().CollectAll(request.Player));
}
