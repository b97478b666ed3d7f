namespace LocalServer.Inventory;

public static class InventoryActions
{
    private const int SlotsOfPage = 16;
    private const int FirstSlots = 3 * SlotsOfPage;
    private const int MostSlots = 10 * SlotsOfPage;
    private const int GemsOfPage = 20;

    [Action("ItemService.getPrivateInventoryEx")]
    public static void GetBackpack(Request request, JsonObject reply) =>
        Describe(reply, request, request.Player.Section<Backpack>().All);

    [Action("PackService.getCardVault")]
    public static void GetCardVault(Request request, JsonObject reply) =>
        Describe(reply, request, request.Player.Section<CardVault>().Content.Select(Goods.Parse));

    private static void Describe(JsonObject reply, Request request, IEnumerable<Goods> content)
    {
        reply["slotNum"] = FirstSlots;
        reply["properties"] = Wire.List(content.Select(goods => RewardRecord.Entry(request.World, goods)));
        reply["specialItems"] = new JsonArray();
        reply["numbersOfGlobal"] = new JsonArray();
        reply["slotCost"] = Wire.Map(
            Enumerable.Range(1, MostSlots / SlotsOfPage - 1), page => page * SlotsOfPage, page => page * GemsOfPage);
    }
}
