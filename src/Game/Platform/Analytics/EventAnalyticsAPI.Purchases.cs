namespace Game.Platform.Analytics;

// Gems that come and go, and what is paid for them.
public partial class EventAnalyticsAPI
{
    /// <summary>The state of an order that the server has accepted.</summary>
    public const int Verified = 3;

    /// <summary>The item that stands for gems in a purchase's details.</summary>
    private const int GemItem = 10130;

    /// <summary>The reports leave out changes of just these amounts.</summary>
    private static readonly int[] Unreported = [210, 9561];

    /// <summary>The packages whose purchase was started, by product.</summary>
    private readonly Dictionary<string, Payout> payOutData = [];

    /// <summary>A paid purchase waits for the server, so the next gems come from that purchase.</summary>
    [SetByCode, NotCopied]
    public bool Purchase { get; set; }

    private static string Plat => ZPlat.curPlat == ZPlat.Apple ? "IOS" : "Google";

    private static Dictionary<string, object?> Describe(Payout payout, string? currency)
    {
        List<(int Item, int Count)> contents = payout.offers?.rewards is { Count: > 0 } rewards
            ? [.. rewards.Select(reward => (reward.ItemId, reward.count))]
            : [(GemItem, payout.currency)];
        int gems = contents.Where(part => part.Item == GemItem).Sum(part => part.Count);
        return new()
        {
            ["product_value"] = payout.cents,
            ["resource_value"] = gems,
            ["pay_type"] = currency,
            ["pay_amount"] = payout.cents / 100.0,
            ["pay_method"] = ZPlat.curPlat,
            ["product_id"] = payout.itunes_productid,
            ["product_type"] = Plat,
            ["purchase_channel"] = Plat,
            ["package_id"] = payout.payoutid,
            ["resource_giftvalue"] = 0,
            ["resource_totalvalue"] = gems,
            ["product_detail"] = contents.ConvertAll(
                part => new Dictionary<string, int> { ["resource_name"] = part.Item, ["resource_num"] = part.Count }),
        };
    }

    private void Recharge(int oldGems, int oldWorldGems)
    {
        if (Player is not { } player)
            return;
        recharge("101", oldGems, player.gems, "gems update", "res_diamond_genuine");
        recharge("1", oldWorldGems, player.worldgems, "world gems update", "res_diamond");
    }

    private void recharge(string resourceId, int before, int after, string reason, string name)
    {
        int change = Math.Abs(after - before);
        if (change == 0 || Unreported.Contains(change))
            return;
        bool isBought = after > before && Purchase;
        OnEvent("resource_change", new()
        {
            ["resource_id"] = resourceId,
            ["resource_name"] = name,
            ["change_num"] = change,
            ["change_before"] = before,
            ["change_after"] = after,
            ["change_reason"] = reason,
            ["is_by_recharging"] = isBought ? "1" : "0",
            ["change_type"] = after > before ? "1" : "0",
        });
        Purchase &= !isBought;
    }

    private void CreateOrUpdateIap(Payout payout)
    {
        OnEvent("recharge", Describe(payout, "USD"));
        payOutData[payout.itunes_productid ?? ""] = payout;
    }

    private void CreateOrUpdateIap(ZPayTransaction transaction, ZPayProduct? product, int state)
    {
        Purchase = false;
        // No fault: the purchase may be one of the last run, or of a special offer.
        if (payOutData.GetValueOrDefault(transaction.productIdentifier ?? "") is not { payoutid: not 0 } payout)
        {
            Log.Info("获取的订单数据错误,订单返回号是:" + transaction.productIdentifier);
            return;
        }

        var result = Describe(payout, product?.currencyCode);
        result["order_id"] = result["transaction_id"] = transaction.biTransactionId;
        result["order_status"] = state;
        OnEventUpdate("recharge_result", transaction.biTransactionId, result);
        if (state != Verified)
            return;
        OnUserSetOnce(new() { ["first_pay_time"] = TimeText, ["first_pay_level"] = Player?.level });
        OnUserSet(new() { ["last_pay_time"] = TimeText });
        OnUserAdd(new() { ["total_pay_amount"] = payout.cents });
    }
}
