namespace LocalServer.Inventory;

public static class ItemActions
{
    /// <summary>Every item of the world with the player's count of it.</summary>
    [Action("ItemService.getItems")]
    public static void GetItems(Request request, JsonObject reply) => Describe(request, reply);

    /// <summary>The same list, asked for on the way to the backpack, where things have their selling prices.</summary>
    [Action("ItemService.getItemConfig")]
    public static void GetItemConfig(Request request, JsonObject reply) => Describe(request, reply);

    private static void Describe(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        reply["items"] = Wire.List(request.World.Items.Select(item => backpack.Describe(request.World, item.Id, request.Language)));
        foreach (string shop in new[] { "exchangeItems", "guildItems", "slotMachineItems", "duelShop" })
            reply[shop] = new JsonArray();
    }
}
