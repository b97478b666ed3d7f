using System.Globalization;
using LocalServer.Home;
using LocalServer.Pace;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Payments;
using LocalServer.Shop.Subscriptions;

namespace LocalServer.Tests.Shop;

public sealed class PaymentTests
{
    private static readonly GemPackage Small = GemPackage.All.Single(package => package.Id == 2);

    [Theory]
    [InlineData("as signed", "true", 500)]
    [InlineData("other key", "false", 0)]
    [InlineData("larger product", "false", 0)]
    [InlineData("other buyer", "later", 0)]
    public async Task OnlyWhatTheTillSignedForThisPlayerIsDeliveredAndOnlyOnce(string kind, string verdict, int gems)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(buyer => buyer.Section<Shopper>().HasSeenAll = true);
        int before = Gems(player);
        string data = ReceiptFor(Small, player.Uid + (kind == "other buyer" ? 1 : 0), server);
        string signature = Receipt.Sign(data, kind == "other key" ? "guess" : server.Game.SignatureKey);
        if (kind == "larger product")
            data = data.Replace(".tier5", ".tier60", StringComparison.Ordinal);

        async Task<string?> Verify() =>
            (string?)(await player.Client.Post(
                "PayService.verifyReceipt", ("response-data", data), ("response-signature", signature), ("payoutid", 7)))["result"]!["success"];

        Assert.Equal(verdict, await Verify());
        Assert.Equal(verdict == "true" ? "alreadyactivated" : verdict, await Verify());
        Assert.Equal(before + gems, Gems(player));
    }

    [Fact]
    public void AnOrderThatHasLeftTheListStaysDelivered()
    {
        var purchases = new Purchases();
        Receipt[] receipts =
            [.. Enumerable.Range(1, Purchases.MostOrders + 5).Select(n => new Receipt(n.ToString(CultureInfo.InvariantCulture), "", "", n))];

        Assert.All(receipts, receipt => Assert.True(purchases.Add(receipt)));
        Assert.All(receipts, receipt => Assert.False(purchases.Add(receipt)));
        Assert.Equal(Purchases.MostOrders, purchases.Orders.Count);
    }

    [Theory]
    [InlineData(PackageKind.Monthly, "GameService.drawMonthCardDailyGift", 30, 70)]
    [InlineData(PackageKind.Week, "AdServingService.claimWeekCardReward", 7, 10)]
    public async Task ACardPaysOnceOnEachOfItsDays(PackageKind kind, string action, int days, int gems)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        Assert.False((bool)(await player.Client.Post(action, ("packId", 204)))["success"]!);
        player.Change(buyer => PaymentActions.Deliver(buyer, GemPackage.Of(kind), buyer.Now));
        int before = Gems(player);

        for (int halfDay = 0; halfDay < 2 * days + 4; halfDay++)
        {
            await player.Client.Post(action, ("packId", 204));
            server.Clock.Advance(TimeSpan.FromHours(12));
        }

        Assert.Equal(before + days * gems, Gems(player));
    }

    [Fact]
    public async Task AdvertsPayFiveTimesADay()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(viewer => viewer.Give(Goods.Of(PlayerValue.Level, Unlocks.LevelOf(Feature.Adverts))));
        int before = Gems(player);

        for (int i = 0; i < Adverts.PerDay + 2; i++)
            await player.Client.Post("AdServingService.watchAd");

        Assert.Equal(before + 2 * Adverts.PerDay, Gems(player));
    }

    [Fact]
    public async Task WindowsThatSellTakeTurns()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(newcomer => newcomer.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps)));
        Assert.Equal("beginner", await Opening());

        player.Change(buyer => PaymentActions.Deliver(buyer, Small, buyer.Now));
        Assert.Equal("offer", await Opening());

        await player.Client.Post("UserService.getNewOfferInfo", ("offerId", 0));
        Assert.Equal("promotion", await Opening());
        Assert.Equal("", await Opening());

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal("offer", await Opening());
        await player.Client.Post("UserService.getNewOfferInfo", ("offerId", 0));
        player.Change(owner => owner.Section<MonthlyCard>().Extend(owner));
        Assert.Equal("", await Opening());

        async Task<string> Opening()
        {
            var home = await player.Client.Post("UserService.loadInfo");
            var promotion = await player.Client.Post("GameService.getInterstitialAd", ("triggerType", 1));
            return (home["beginOffer"] == null ? "" : "beginner") + (home["userOffer"] == null ? "" : "offer")
                + ((int)promotion["campaignId"]! == -1 ? "" : "promotion");
        }
    }

    [Fact]
    public async Task TheChestGivesEachDaysRewardOnItsDayAndEnds()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(owner => owner.Give(Goods.Item(SubscriptionChest.Item)));
        int before = Gems(player);

        async Task<string> LookAfter(int days)
        {
            server.Clock.Advance(TimeSpan.FromDays(days));
            var reply = await player.Client.Post("PackService.viewSubChest", ("gid", 1));
            return string.Concat(reply["rewards"]?.AsArray().Select(day => day!["status"]!.ToString()) ?? []);
        }

        Assert.Equal("1555556", await LookAfter(0));
        Assert.Equal("3215556", await LookAfter(2));
        Assert.Equal("3435556", await LookAfter(0));
        Assert.Equal("3432222", await LookAfter(9));
        Assert.Equal("", await LookAfter(0));
        Assert.Equal(before + 30, Gems(player));
    }

    [Fact]
    public async Task ThePatientChestKeepsItsBestGiftForTheLastDayOfAWeek()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        string[] week = ["3_6:20", "1_2:2", "3_4:50000", "1_1:2", "1_4:1", "3_4:80000", "1_1004:1"];
        player.Change(owner => owner.Section<SubscriptionPack>().Buy(owner));
        player.Change(owner => owner.Section<SubscriptionPack>().Buy(owner));

        Assert.All([.. week, .. week], gift =>
        {
            player.Change(owner => Assert.Equal(Goods.Parse(gift), owner.Section<SubscriptionPack>().Claim(owner, chest: 1004)));
            server.Clock.Advance(TimeSpan.FromDays(1));
        });
    }

    [Fact]
    public async Task ThePlayerHearsOfAllGemsThatAnOfferBrings()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(buyer => buyer.Section<Shopper>().HasSeenAll = true);
        string data = ReceiptFor(GemPackage.All.Single(package => package.Name == "champion"), player.Uid, server);

        var reply = await player.Client.Post(
            "PayService.verifyReceipt", ("response-data", data), ("response-signature", Receipt.Sign(data, server.Game.SignatureKey)));

        Assert.Equal((2300, 400), (Gems(player), player.Now.Section<Purse>()[PlayerValue.RealmGems]));
        Assert.Equal(2400, (int)reply["gems"]!);
        Assert.Contains("2400", reply["tip"]!.ToJsonString(), StringComparison.Ordinal);
        Assert.DoesNotContain("400", reply["couponReward"]?.ToJsonString() ?? "", StringComparison.Ordinal);
    }

    /// <summary>Even when it stays open for longer than that offer runs.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public async Task TheShopSaysWhatAFirstPurchaseBrings(int days)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int before = Gems(player);
        Assert.StartsWith("[8FE07A]Doubled on your first purchase: 1000 gems, and 50000 gold", await Described(), StringComparison.Ordinal);

        server.Clock.Advance(TimeSpan.FromDays(days));
        string data = ReceiptFor(Small, player.Uid, server);
        await player.Client.Post(
            "PayService.verifyReceipt", ("response-data", data), ("response-signature", Receipt.Sign(data, server.Game.SignatureKey)));
        Assert.Equal(before + 1000, Gems(player));
        Assert.StartsWith("A handful of gems", await Described(), StringComparison.Ordinal);

        async Task<string> Described() => (string)(await player.Client.Post("PayService.payouts"))["result"]!["packages"]!.AsArray()
            .Single(package => (int)package!["gemsId"]! == Small.Id)!["description"]!;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task NobodyGetsTheBeginnerOfferWhomTheShopNoLongerPromisesIt(bool hasSeenIt)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        if (hasSeenIt)
            await player.Client.Post("PayService.payouts");
        server.Clock.Advance(TimeSpan.FromDays(3));
        await player.Client.Post("PayService.payouts");
        int before = Gems(player);

        player.Change(buyer => PaymentActions.Deliver(buyer, Small, buyer.Now));

        Assert.Equal(before + 500, Gems(player));
    }

    private static string ReceiptFor(GemPackage package, int buyer, TestServer server) => new JsonObject
    {
        ["orderId"] = "A",
        ["productId"] = package.Product,
        ["purchaseTime"] = server.Clock.GetUtcNow().ToUnixTimeMilliseconds(),
        ["obfuscatedProfileId"] = buyer.ToString(CultureInfo.InvariantCulture),
    }.ToJsonString();

    private static int Gems(TestPlayer player) => player.Now.Section<Purse>().Amounts.GetValueOrDefault(PlayerValue.Gems);
}
