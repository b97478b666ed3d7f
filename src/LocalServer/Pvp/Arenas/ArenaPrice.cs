using LocalServer.Inventory;

namespace LocalServer.Pvp.Arenas;

/// <summary>Fees and the prices of battles; null is free.</summary>
public static class ArenaPrice
{
    private const int Tickets = 1, Gold = 2, Gems = 3, Free = 4;

    /// <summary>Missing tickets are bought, as the client has offered.</summary>
    public static void Pay(Player player, Goods? price)
    {
        if (price is { Type: GoodsType.Item, Id: ArenaRules.Ticket } tickets)
            ItemShop.SpendOrBuy(player, tickets.Id, tickets.Count);
        else if (price is { } goods)
            player.Pay(goods);
    }

    /// <summary>Adds the price to an arena's or a rival's record.</summary>
    public static JsonObject AddTo(JsonObject record, Goods? price)
    {
        record["costValue"] = price?.Count ?? 0;
        record["costType"] = price switch
        {
            null => Free,
            { Type: GoodsType.Item, Id: ArenaRules.Ticket } => Tickets,
            { Type: GoodsType.Value, Id: (int)PlayerValue.Gold } => Gold,
            { Type: GoodsType.Value, Id: (int)PlayerValue.Gems } => Gems,
            { Type: GoodsType.Item } item => item.Id,
            _ => throw new ArgumentException($"An arena can't ask for {price}.", nameof(price)),
        };
        return record;
    }
}
