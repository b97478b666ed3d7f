namespace LocalServer.Inventory;

public static class ItemActions
{
    /// <summary>Every item of the world with the player's count of it.</summary>
    [Action("ItemService.getItems")]
    public static void GetItems(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        reply["items"] = Wire.List(request.World.Items.Select(item => backpack.Describe(request.World, item.Id)));
        foreach (string shop in new[] { "exchangeItems", "guildItems", "slotMachineItems", "duelShop" })
            reply[shop] = new JsonArray();
    }
}
