using System.Globalization;
using LocalServer.Upgrades;
using LocalServer.World;

namespace LocalServer.Tests.Shop;

public sealed class ExchangeTests
{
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
