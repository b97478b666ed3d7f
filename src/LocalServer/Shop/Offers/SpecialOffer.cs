using LocalServer.Shop.Payments;
using LocalServer.World;

namespace LocalServer.Shop.Offers;

/// <summary>A package that is sold with rewards on top, for a while and a few times.</summary>
public sealed record SpecialOffer(int Id, GemPackage Package, int Limit, Goods[] Rewards)
{
    private static readonly Dictionary<PlayerValue, string> ValueNames = new()
    {
        [PlayerValue.Gems] = "gems",
        [PlayerValue.RealmGems] = "worldgems",
        [PlayerValue.Gold] = "gold",
        [PlayerValue.FriendPoints] = "friendPoint",
        [PlayerValue.Experience] = "EXP",
    };

    public static IReadOnlyList<SpecialOffer> All { get; } =
        [.. DataRow.Read(DataFiles.PathOf("Shop", "offers.table")).Select(row => new SpecialOffer(
        row.Number("id"), GemPackage.All.Single(package => package.Id == row.Number("package")), row.Number("limit"), Goods.List(row["rewards"])))];

    /// <summary>Those that the player can buy now.</summary>
    public static List<SpecialOffer> For(Player player) => [.. All.Where(offer => offer.At(player.Now).IsRunning && offer.Left(player) > 0)];

    /// <summary>
    /// Counts a paid package against its offer and returns the rewards. The limit and the end only take an offer off the
    /// shelf: whoever has paid for it all the same, as by lingering at the till, gets what it promised.
    /// </summary>
    public static Goods[] Sell(Player player, GemPackage package, long paidAt)
    {
        if (All.FirstOrDefault(offer => offer.Package.Id == package.Id) is not { } offer)
            return [];
        var runs = player.Section<Shopper>().Offers;
        if (offer.At(paidAt).Edition == offer.At(player.Now).Edition)
            runs[offer.Id] = offer.RunOf(player) with { Bought = offer.RunOf(player).Bought + 1 };
        return offer.Rewards;
    }

    /// <summary>Rewards as the windows of offers list them.</summary>
    public static JsonObject DescribeContents(World.World world, Goods[] contents)
    {
        var record = new JsonObject
        {
            ["card"] = RewardRecord.Set(world, contents)["card"]!.DeepClone(),
            ["item"] = Wire.List(contents.Where(goods => goods.Type == GoodsType.Item)
                .Select(goods => new JsonObject { ["itemId"] = goods.Id, ["count"] = goods.Count })),
        };
        foreach (var value in contents.Where(goods => goods.Type == GoodsType.Value))
            record[ValueNames[(PlayerValue)value.Id]] = value.Count;
        return record;
    }

    [Action("UserService.getNewOfferInfo", DuringHumanCheck = true)]
    public static void GetAll(Request request, JsonObject reply)
    {
        reply["offers"] = Wire.List(For(request.Player).Select(offer => offer.DescribePage(request)));
        SeeAll(request.Player);
    }

    public static void SeeAll(Player player)
    {
        foreach (var offer in For(player))
            player.Section<Shopper>().Offers[offer.Id] = offer.RunOf(player) with { IsSeen = true };
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var offers = For(player);
        if (offers.Count > 0)
            home["hasOffer"] = Wire.List(offers.Select(offer => offer.Id));
        if (NewsFor(player) is { } news)
            home["userOffer"] = news.Id;
    }

    /// <summary>The offer that opens by itself when the player comes home.</summary>
    public static SpecialOffer? NewsFor(Player player) =>
        Shopper.MeetsPopUps(player) && !BeginnerOffer.IsOpen(player, player.Now) ? For(player).Find(offer => !offer.RunOf(player).IsSeen) : null;

    /// <summary>As a row of the gem shop.</summary>
    public JsonObject DescribeRow(Request request)
    {
        var row = Describe(request);
        row["leftTime"] = At(request.Now).Left(request.Now);
        row["package"] = new JsonArray(Package.Id);
        row["gems"] = Amount(PlayerValue.Gems);
        row["worldgems"] = Amount(PlayerValue.RealmGems);
        row["rewards"] = Wire.List(Rewards
            .Where(goods => !goods.IsGems)
            .Select(goods => new JsonObject { ["id"] = goods.Kind, ["count"] = goods.Count }));
        return row;
    }

    private JsonObject DescribePage(Request request)
    {
        var page = Describe(request);
        page["bgName"] = $"offer_{Package.Name}";
        page["endTime"] = At(request.Now).End;
        page["package"] = new JsonArray(Package.Gems);
        page["reward"] = DescribeContents(request.World, Goods.Sum([Goods.Gems(Package.Gems), .. Rewards]));
        page["purchaseTotalTimes"] = Limit;
        foreach (string part in new[] { "showCountdown", "showCurrency", "showPurchaseTimes" })
            page[part] = true;
        return page;
    }

    private JsonObject Describe(Request request) => new()
    {
        ["offerId"] = Id,
        ["title"] = request.World.TextOf($"product.{Package.Name}", request.Language),
        ["desc"] = BeginnerOffer.Announce(request, Package) + request.World.TextOf($"shop.gems.{Package.Name}", request.Language),
        ["purchaseLeftTimes"] = Left(request.Player),
    };

    private int Amount(PlayerValue value) =>
        Rewards.Where(goods => goods.Type == GoodsType.Value && goods.Id == (int)value).Sum(goods => goods.Count);

    internal Period At(long time) => Calendar.At($"offer.{Package.Name}", time);

    private int Left(Player player) => Limit - RunOf(player).Bought;

    private Shopper.OfferRun RunOf(Player player)
    {
        long edition = At(player.Now).Edition;
        return player.Section<Shopper>().Offers.GetValueOrDefault(Id) is { } run && run.Edition == edition ? run : new(edition, 0, false);
    }
}
