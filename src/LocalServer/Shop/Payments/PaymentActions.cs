using System.Globalization;
using LocalServer.Home;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Subscriptions;

namespace LocalServer.Shop.Payments;

public static class PaymentActions
{
    private const int LongestReceipt = 4000;

    [Action("PayService.payouts")]
    public static void GetPackages(Request request, JsonObject reply)
    {
        reply["result"] = new JsonObject
        {
            ["packages"] = Wire.List(GemPackage.All.Select((package, place) => package.Describe(request, place))),
            ["packagesCoupon"] = Wire.List(GemPackage.All.Where(package => package.Coupon.Length > 0)
                .Select(package => package.Describe(request, 0))),
            ["externalTrkid"] = TrackingId(request.Player),
        };
        reply["offers"] = Wire.List(SpecialOffer.For(request.Player).Select(offer => offer.DescribeRow(request)));
    }

    /// <summary>The till keeps a purchase, and the client sends it again, until it hears "true", "alreadyactivated" or "false".</summary>
    [Action("PayService.verifyReceipt", DuringHumanCheck = true)]
    public static void Verify(Request request, JsonObject reply) => reply["result"] = new JsonObject { ["success"] = Settle(request, reply) };

    /// <summary>Gives all that a paid package brings, and returns what came on top of its gems.</summary>
    /// <param name="paidAt">Offers count as they ran then, however late the receipt comes.</param>
    public static Goods[] Deliver(Player player, GemPackage package, long paidAt)
    {
        bool isFirst = BeginnerOffer.IsOwed(player, paidAt);
        int gems = package.Gems * (isFirst ? BeginnerOffer.GemFactor : 1);
        var extras = Goods.Sum([.. package.Coupon, .. SpecialOffer.Sell(player, package, paidAt), .. isFirst ? BeginnerOffer.Gifts : []]);
        player.Give([Goods.Gems(gems), .. extras]);
        switch (package.Kind)
        {
            case PackageKind.Monthly:
                player.Section<MonthlyCard>().Extend(player);
                break;
            case PackageKind.Week:
                player.Section<WeekCard>().Extend(player);
                break;
            case PackageKind.Pack:
                player.Section<SubscriptionPack>().Buy(player);
                break;
        }

        player.Section<Purchases>().Cents += package.Cents;
        player.Did(Deed.Paid, package.Gems, package.Id);
        return extras;
    }

    private static string TrackingId(Player player) => player.Uid.ToString(CultureInfo.InvariantCulture);

    private static string Settle(Request request, JsonObject reply)
    {
        var player = request.Player;
        if (Receipt.Read(
            request.Text("response-data", LongestReceipt), request.Text("response-signature"), request.Server.SignatureKey) is not { } receipt)
            return "false";

        // It is paid for, so it must stay at the till: until its buyer signs in, or until this server knows the product.
        if (receipt.Buyer != TrackingId(player) || GemPackage.All.FirstOrDefault(known => known.Product == receipt.Product) is not { } package)
            return "later";

        if (!player.Section<Purchases>().Add(receipt))
        {
            request.SendPlayerInfo();
            return "alreadyactivated";
        }

        // Some offers have more gems among their rewards. The player hears of all at once, and of the other rewards beside them.
        var purse = player.Section<Purse>();
        int before = purse.Count(player, (int)PlayerValue.Gems);
        Goods[] extras = [.. Deliver(player, package, Math.Min(receipt.Milliseconds / 1000, player.Now)).Where(goods => !goods.IsGems)];
        int gems = purse.Count(player, (int)PlayerValue.Gems) - before;
        reply["gems"] = gems;
        if (extras.Length > 0)
            reply["couponReward"] = RewardRecord.Entries(player.World, extras);
        request.Hint("payment.delivered", gems);
        return "true";
    }
}
