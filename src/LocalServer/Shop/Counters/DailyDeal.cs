using LocalServer.Inventory;

namespace LocalServer.Shop.Counters;

/// <summary>Each day one of the large chests costs a quarter less.</summary>
public static class DailyDeal
{
    private static readonly int[] Chests = [1004, 1005, 1006, 15001];

    /// <summary>What is taken off the price of one.</summary>
    public static int DiscountOn(Player player, ItemData item) =>
        item.Id == Chests[player.Today % Chests.Length] ? ItemShop.PriceOf(item.Price, 1).Count / 4 : 0;

    /// <summary>Tells an item's record of its discount, if it has one.</summary>
    public static void AddTo(Player player, ItemData item, JsonObject record)
    {
        if (DiscountOn(player, item) is > 0 and int discount)
            (record["discount"], record["discountCountdown"]) = (discount, Calendar.UntilTomorrow(player.Now));
    }
}
