using System.Globalization;
using LocalServer.Shop.Counters;

namespace LocalServer.Inventory;

/// <summary>Sells items at the prices of their table.</summary>
public static class ItemShop
{
    [ShopCounter(0)]
    public static void Sell(Request request, JsonObject reply, int id, int count) => Buy(request.Player, id, count);

    public static void Buy(Player player, int itemId, int count)
    {
        var item = player.World.Item(itemId);
        Refusal.Unless(item is { IsForSale: true }, ItemError.NotForSale);
        var price = PriceOf(item.Price, count);
        player.Pay(price with { Count = price.Count - count * DailyDeal.DiscountOn(player, item) });
        player.Give(Goods.Item(itemId, count));
        player.Did(Deed.ItemBought, count, itemId);
    }

    /// <summary>Takes this many of an item and buys those that are missing, as the client's prompt has offered.</summary>
    public static void SpendOrBuy(Player player, int itemId, int count = 1)
    {
        int missing = count - player.Section<Backpack>()[itemId];
        if (missing > 0 && player.World.Item(itemId) is { IsForSale: true })
            Buy(player, itemId, missing);
        player.Pay(Goods.Item(itemId, count));
    }

    /// <summary>What this many cost at a price such as "gems:8" or "item:10037:5".</summary>
    public static Goods PriceOf(string price, int count)
    {
        int colon = price.LastIndexOf(':');
        long total = (long)count * int.Parse(price[(colon + 1)..], CultureInfo.InvariantCulture);
        Refusal.Unless(total <= int.MaxValue, ErrorCode.Malformed);
        return price[..colon] switch
        {
            "gems" => Goods.Gems((int)total),
            "gold" => Goods.Gold((int)total),
            "fp" or "friendPoint" => Goods.Of(PlayerValue.FriendPoints, (int)total),
            "feat" => Goods.Of(PlayerValue.Feats, (int)total),
            var thing => Goods.Parse(thing.Replace("item:", "1_", StringComparison.Ordinal) + ":1") with { Count = (int)total },
        };
    }
}
