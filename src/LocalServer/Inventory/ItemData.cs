namespace LocalServer.Inventory;

/// <summary>An item that players collect, buy and use.</summary>
/// <param name="Kind">Chooses what using it does. The client knows "AP" and "BP", which refill stamina and mana.</param>
/// <param name="Price">What the shop asks, such as "gems:10"; empty when it is not for sale.</param>
/// <param name="Gold">Gold that selling it brings; 0 when nobody wants it.</param>
/// <param name="Usable">Whether it is used from the backpack.</param>
public sealed record ItemData(int Id, string Kind, string Price, int Gold, int Stack, bool Usable)
{
    public bool IsForSale => Price != "";

    /// <summary>How many the backpack offers to use in one go. Of anything but chests the second would be wasted.</summary>
    public int UsesAtOnce => !Usable ? 0 : Kind == "Chest" ? 10 : 1;

    internal string Glyph { get; init; } = "";

    internal string Colour { get; init; } = "";

    /// <summary>From here on icons are downloaded; those before are part of the client.</summary>
    internal string PictureName => Id < 10000 ? $"Item/{Id}" : $"item_{Id}";

    /// <summary>The record in which every reply lists an item, all but the player's count of it.</summary>
    public JsonObject ToJson(World.World world, string language) => new()
    {
        ["itemId"] = Id,
        ["itemName"] = world.TextOf($"item.name.{Id}", language),
        ["itemDesc"] = world.TextOf($"item.desc.{Id}", language),
        ["itemType"] = Kind,
        ["normalCost"] = Price,
        ["buyContent"] = 1,
        ["enable"] = IsForSale ? 1 : 0,
        ["inventoryUse"] = UsesAtOnce,
        ["stack"] = Stack,
        ["price"] = Gold,
    };
}
