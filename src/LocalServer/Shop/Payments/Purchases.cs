namespace LocalServer.Shop.Payments;

/// <summary>The orders that a player has been given, so that none is delivered twice. It stays when they begin anew.</summary>
public sealed class Purchases
{
    public const int MostOrders = 200;

    /// <summary>The latest orders, with the millisecond at which each was paid.</summary>
    public Dictionary<string, long> Orders { get; set; } = [];

    /// <summary>What was paid up to this millisecond has left the list, and counts as delivered.</summary>
    public long SettledUntil { get; set; }

    public long Cents { get; set; }

    /// <summary>Notes an order; false when it has been delivered before.</summary>
    public bool Add(Receipt receipt)
    {
        if (receipt.Milliseconds <= SettledUntil || !Orders.TryAdd(receipt.Order, receipt.Milliseconds))
            return false;
        if (Orders.Count > MostOrders)
        {
            (string oldest, SettledUntil) = Orders.MinBy(order => order.Value);
            Orders.Remove(oldest);
        }

        return true;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) => info["lifeTimeSpent"] = player.Section<Purchases>().Cents / 100;
}
