namespace Game.Tests.Shop;

public sealed class ItemCostTests
{
    [Theory]
    [InlineData("gold:500", ItemCostType.Normal, "gold", 0, 500)]
    [InlineData("friendPoint:200", ItemCostType.Normal, "fp", 0, 200)]
    [InlineData("charms:100", ItemCostType.Normal, "fp", 0, 100)]
    [InlineData("friendpoint:100", ItemCostType.Normal, "friendpoint", 0, 100)]
    [InlineData("item:10037:5", ItemCostType.Item, "item:", 10037, 5)]
    [InlineData("1_10129:3", ItemCostType.Item, "1_", 10129, 3)]
    [InlineData("2_1234:1", ItemCostType.Card, "2_", 1234, 1)]
    [InlineData("item:x:many", ItemCostType.Item, "item:", 0, 0)]
    [InlineData("item:5", ItemCostType.Item, "item:", 0, 5)]
    [InlineData("gold", ItemCostType.Normal, "gold", 0, 0)]
    [InlineData(null, ItemCostType.Normal, "", 0, 0)]
    public void ReadsPrices(string? text, ItemCostType type, string tag, int id, int count)
    {
        var cost = new ItemCost(text);

        Assert.Equal((type, tag, id, count), (cost.type, cost.costTag, cost.costId, cost.costCount));
    }

    [Theory]
    [InlineData("fp:1")]
    [InlineData("friendpoint:1")]
    [InlineData("friendPoint:1")]
    [InlineData("charms:1")]
    public void FriendPointsAreOneCurrencyHoweverTheyAreWritten(string text) =>
        Assert.Same(Currency.FriendPoints, Currency.Named(new ItemCost(text).costTag));
}
