namespace Game.Tests.Inventory.Rewards;

public sealed class ItemStringTests
{
    [Theory]
    [InlineData("1_33:5", "1_33:5")]
    [InlineData("2_5012:3:1", "2_5012:3:1")]
    [InlineData("1_33", "1_33:1")]
    [InlineData("1_33:2:x", "1_33:2:1")]
    [InlineData("1_33:x:4", "1_33:4")]
    [InlineData("1_33:1:2:3", "1_33:3")]
    [InlineData(" 1 _ 33 _7:2", "1_33:2")]
    public void AnItemStringIsReadLeniently(string text, string written) =>
        Assert.Equal(written, ItemHelper.GetBaseItemVoFromString(text)!.ToString());

    [Theory]
    [InlineData("133:5")]
    [InlineData("a_33:5")]
    public void TypeAndIdHaveToBeNumbers(string text) => Assert.Throws<FormatException>(() => ItemHelper.GetBaseItemVoFromString(text));

    [Fact]
    public void MergingSumsInOrderAndLeavesTheRecordsAlone()
    {
        var items = ItemHelper.ConvertToBaseItemVoArray("1_33:2,3_33:100,1_33:3,")!;

        Assert.Equal("1_33:5 3_33:100", string.Join(' ', ItemHelper.MergeBaseItemArray(items)!));
        Assert.Equal("1_33:2 3_33:100 1_33:3", string.Join(' ', items));
        Assert.Null(ItemHelper.ConvertToBaseItemVoArray(""));
    }
}
