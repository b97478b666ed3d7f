using System.Globalization;
using LocalServer.Shop;
using LocalServer.Shop.Counters;
using LocalServer.Upgrades;
using LocalServer.World;

namespace LocalServer.Tests.Shop;

public sealed class ExchangeTests
{
    [Fact]
    public async Task TheCardForGoldIsSoldOnceAWeek()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        long now = player.Now.Now;
        server.Game.Skip((int)(Calendar.Next(Exchanges.Week, now).Start - now));
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];
        int lastWeeks = (int)Offer()["exchangeId"]!;

        Assert.Equal((0, ShopError.SoldOut), (await Buy(), await Buy()));
        server.Game.Skip(2 * Calendar.Day);
        Assert.Equal((ShopError.SoldOut, 1), (await Buy(), (int)Offer()["bought"]!));
        Assert.Equal(500_000, gold - player.Now.Section<Purse>()[PlayerValue.Gold]);

        server.Game.Skip(5 * Calendar.Day);
        Assert.NotEqual(lastWeeks, (int)Offer()["exchangeId"]!);
        Assert.Equal(0, await Buy());

        JsonNode Offer() => Exchanges.List(player.Now, Exchanges.Exchange).Single(ware => ((string)ware!["normalCost"]!).StartsWith("gold:"))!;

        Task<int> Buy() => player.Client.Code(
            "ItemService.buyItem", ("shopIndex", Exchanges.Exchange), ("exchangeId", Offer()["exchangeId"]!), ("itemCount", 1));
    }

    [Fact]
    public void NoCardCostsFewerShardsThanDecomposingItBrings()
    {
        const string shards = "item:10064:", cards = "@cards.";
        var lines = DataRow.Read(DataFiles.PathOf("Shop", "exchanges.table"))
            .Where(line => line["goods"].StartsWith(cards, StringComparison.Ordinal) && line["price"].StartsWith(shards, StringComparison.Ordinal));

        Assert.All(lines, line =>
        {
            var (least, most) = Decomposing.ShardsOf(Number(line["goods"][cards.Length..]));
            Assert.True(Number(line["price"][shards.Length..]) * 2 > least + most, $"Line {line["id"]} sells at a loss");
        });

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
