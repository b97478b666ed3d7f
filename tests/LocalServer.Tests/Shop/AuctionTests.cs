using System.Globalization;
using LocalServer.People;
using LocalServer.Shop;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Shop;

public sealed class AuctionTests
{
    [Theory]
    [InlineData(0, 0, ErrorCode.Malformed)]
    [InlineData(0, 6_001, ErrorCode.Malformed)]
    [InlineData(0, 30, ShopError.BidMadeAlready)]
    [InlineData(1, 40, ShopError.NoBidsLeft)]
    [InlineData(100, 40, ShopError.OfferGone)]
    public async Task AWrongBidTakesNothing(int lot, int gems, int code)
    {
        await using var server = new TestServer();
        var (client, first) = await Enter(server);
        foreach (var (place, amount) in new[] { (0, 30), (1, 10), (1, 20), (1, 30) })
            await Bid(client, first + place, amount);
        int before = Gems(server, client);

        Assert.Equal(code, (int)(await Bid(client, first + lot, gems))["code"]!);
        Assert.Equal(before, Gems(server, client));
    }

    [Fact]
    public async Task TheHighestLoneBidBuysItsCardAndEveryOtherGemComesBackOnce()
    {
        await using var server = new TestServer();
        var (client, lot) = await Enter(server);
        var (rival, _) = await Enter(server, "other device");
        int card = (int)(await client.Post("AuctionService.getAuction"))["cards"]![0]!["cardId"]!;
        int before = Gems(server, client);
        await Bid(client, lot, 6_000);
        await Bid(rival, lot, 6_000);
        await Bid(client, lot, 5_999);
        await Bid(client, lot + 1, 1);
        Assert.Equal(ShopError.TierNotReached, await client.Code("AuctionService.claimReward"));
        Assert.Equal(before - 12_000, Gems(server, client));

        server.Clock.Advance(TimeSpan.FromHours(36));
        var history = await client.Post("AuctionService.getHistory");
        await client.Post("AuctionService.getHistory");

        Assert.Equal((card, 5_999), ((int)history["items"]![0]!["cardId"]!, (int)history["items"]![0]!["gems"]!));
        Assert.Equal([Goods.Card(card)], Mailed(server, client, "auction_won"));
        Assert.Equal([Goods.Gems(6_001)], Mailed(server, client, "auction_refund"));
        Assert.Equal([Goods.Gems(6_000)], Mailed(server, rival, "auction_refund"));

        // Only gems that were spent earn rewards, and what is beyond the last one counts for the next round.
        Assert.Equal([0, 0, 0, 0, 0, 0, 0, ShopError.TierNotReached], await Claim(client, 8));
        Assert.Equal([ShopError.TierNotReached], await Claim(rival, 1));

        static async Task<List<int>> Claim(TestClient bidder, int times)
        {
            var codes = new List<int>();
            for (int i = 0; i < times; i++)
                codes.Add(await bidder.Code("AuctionService.claimReward"));
            return codes;
        }
    }

    [Fact]
    public async Task ASoldCardKeepsItsBuyerWhenSomebodyGrowsOldEnoughToBid()
    {
        await using var server = new TestServer();
        var (client, _) = await Enter(server);
        var before = await client.Post("AuctionService.getHistory");
        server.Game.Do(turn => Inhabitants.Grow(turn.Other(Faces.All(turn).MinBy(face => face.Level)!.Uid), strength: 4_000));

        Assert.Equal(before["items"]!.ToJsonString(), (await client.Post("AuctionService.getHistory"))["items"]!.ToJsonString());
    }

    [Fact]
    public async Task TheBackRoomSellsAnOfferOnceAndRenewsForGemsUntilItIsFree()
    {
        await using var server = new TestServer();
        var (client, _) = await Enter(server);
        var offers = (await client.Post("PirateboatService.getPirateInfo"))["items"]!.AsArray();
        Assert.NotEmpty((await Buy(offers[0]!))["results"]!.AsArray());
        Assert.Equal(ShopError.OfferGone, (int)(await Buy(offers[0]!))["code"]!);

        int before = Gems(server, client);
        await client.Post("PirateboatService.refreshPirateInfo");
        Assert.Equal(ShopError.OfferGone, (int)(await Buy(offers[1]!))["code"]!);
        server.Clock.Advance(TimeSpan.FromHours(4));
        await client.Post("PirateboatService.refreshPirateInfo");

        Assert.Equal(before - 20, Gems(server, client));

        Task<JsonObject> Buy(JsonNode offer) => client.Post("PirateboatService.buy", ("id", offer["id"]!));
    }

    [Theory]
    [InlineData(19, 4)]
    [InlineData(20, 2)]
    public async Task NewOffersOfTheBackRoomAreOthersAsFarAsThereAreAny(int level, int kept)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        player.Change(p => p.Section<Progress>().Level = level);
        string[] before = Wares(await player.Client.Post("PirateboatService.getPirateInfo"));
        for (int time = 0; time < 10; time++)
        {
            string[] now = Wares(await player.Client.Post("PirateboatService.refreshPirateInfo"));
            Assert.Equal((6, kept), (now.Length, now.Intersect(before).Count()));
            before = now;
        }

        static string[] Wares(JsonObject room) => [.. room["items"]!.AsArray().Select(offer =>
            $"{offer!["type"]} {offer["star"]} {offer["count"]} {offer["golds"]} {offer["gems"]}")];
    }

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public async Task TheBackRoomAndTheExchangeSellEquipmentOnceItCanBeWorn(int level, bool isOffered)
    {
        const int equipment = 4;
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Section<Progress>().Level = level);
        var types = new List<int>();
        for (int i = 0; i < 10; i++)
        {
            var offers = (await player.Client.Post("PirateboatService.refreshPirateInfo"))["items"]!.AsArray();
            Assert.Equal(6, offers.Count);
            types.AddRange(offers.Select(offer => (int)offer!["type"]!));
            server.Clock.Advance(TimeSpan.FromHours(4));
        }

        var exchange = (await player.Client.Post("ItemService.getItems"))["exchangeItems"]!.AsArray();
        Assert.Equal((isOffered, isOffered), (types.Contains(equipment), exchange.Any(ware => ware!["reward"]!["equip"] != null)));
    }

    private static int Uid(TestClient client) => int.Parse(client.Uid, CultureInfo.InvariantCulture);

    private static Task<JsonObject> Bid(TestClient client, int lot, int gems) =>
        client.Post("AuctionService.bid", ("id", lot), ("gems", gems));

    private static int Gems(TestServer server, TestClient client) =>
        server.Game.Do(turn => turn.Other(Uid(client)).Section<Purse>()[PlayerValue.Gems]);

    private static Goods[] Mailed(TestServer server, TestClient client, string source) => server.Game.Do(turn =>
        Goods.List(turn.Other(Uid(client)).Section<Mailbox>().Attachments.Single(attachment => attachment.Source == source).Goods));

    private static async Task<(TestClient Client, int FirstLot)> Enter(TestServer server, string device = "device")
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client(device);
        await client.SignIn();
        server.Game.Reach("auction", Uid(client));
        return (client, (int)(await client.Post("AuctionService.getAuction"))["cards"]![0]!["id"]!);
    }
}
