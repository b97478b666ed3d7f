namespace Game.Tests.Data;

public sealed class GDSVOTests
{
    [Fact]
    public void FindsEquipmentLevelsInRowsOfAnyOrder()
    {
        var gds = new GDSVO { EquipmentLevelsInfo = [Row(18001, 2), Row(18002, 1), Row(18001, 1), Row(18001, 10)] };

        var helmet = gds.GetEquipmentLevelsInfo(18001)!;

        Assert.Equal([1, 2, 10], helmet.levelInfo.Where(row => row != null).Select(row => row!.level));
        Assert.Equal(10, helmet.levelInfo[9]!.level);
        Assert.Equal(1, gds.GetEquipmentLevelsInfo(18002)!.levelInfo[0]!.level);
        Assert.Null(gds.GetEquipmentLevelsInfo(18003));
    }

    [Theory]
    [InlineData("guild:10,arena:5", "arena", 5)]
    [InlineData("guild:10,arena:5", "equip", -1)]
    [InlineData("guild:10,arena:x", "arena", 0)]
    [InlineData("guild:10,arena", "arena", -1)]
    [InlineData(null, "guild", -1)]
    public void ReadsTheLevelThatUnlocksAFeature(string? levels, string feature, int expected) =>
        Assert.Equal(expected, new GDSVO { unlockLv = levels }.ParseFuncUnlockLv(feature));

    private static GDS_EquipmentLevelInfo Row(int id, int level) => new() { id = id, level = level };
}
