namespace Game.Tests.Data;

public class GDSVOTests
{
    [Fact]
    public void FindsEquipmentLevelsInRowsOfAnyOrder()
    {
        var gds = new GDSVO { EquipmentLevelsInfo = [Row(18001, 2), Row(18002, 1), Row(18001, 1), Row(18001, 10)] };

        GDS_EquipmentLevelsInfo helmet = gds.GetEquipmentLevelsInfo(18001)!;

        Assert.Equal([1, 2, 10], helmet.levelInfo.Where(row => row != null).Select(row => row!.level));
        Assert.Equal(10, helmet.levelInfo[9]!.level);
        Assert.Equal(1, gds.GetEquipmentLevelsInfo(18002)!.levelInfo[0]!.level);
        Assert.Null(gds.GetEquipmentLevelsInfo(18003));
    }

    private static GDS_EquipmentLevelInfo Row(int id, int level) => new() { id = id, level = level };
}
