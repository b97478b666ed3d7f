using System.Globalization;
using System.Numerics;

namespace Game.Tests.Upgrades;

/// <summary>Cards between a grid and the slots of a tray.</summary>
public sealed class SlotTableTests : IDisposable
{
    private readonly GameHost host = GameHost.ForViews(1280, 720);
    private readonly CardTraySample sample;

    public SlotTableTests()
    {
        sample = host.Show("Gallery/CardTray").Get<CardTraySample>()!;
        host.Step(2);
    }

    private StorageTable Table => sample.table;

    private int?[] Shown => [.. Table.slotList.Select(slot => slot.data?.gid)];

    public void Dispose()
    {
        Assert.Empty(host.Errors);
        host.Dispose();
    }

    [Theory]
    [InlineData(-200, 1)]
    [InlineData(200, 0)]
    public void ACardIsTakenWhenItEndsOnTheTray(int way, int taken)
    {
        Drag(Tile(0), way, 0);

        Assert.Equal(taken, Table.dataCount);
        Assert.Equal(taken == 1, Tile(0).IsMarked);
    }

    [Fact]
    public void SlotsChangePlacesAndOnlyWhatLeavesTheTrayIsOut()
    {
        Choose(2);
        Drag(Table.slotList[0], 134, 0);
        Assert.Equal([1, 0, null], Shown[..3]);

        Drag(Table.slotList[0], 0, 130);
        Assert.Equal(2, Table.dataCount);

        Drag(Table.slotList[0], 560, 0);
        Assert.Equal([0], Table.GetDeckItemGidList());
        Assert.False(Tile(1).IsMarked);
    }

    [Fact]
    public void TheWindowFollowsTheLastRowAndComesBack()
    {
        Choose(7);
        Assert.Equal([3, 4, 5, 6, null, null], Shown);

        // The sample's listener asks for the same card again, which must not cost its neighbour.
        Table.DragOutItem(Table.slotList[0].data);
        Table.DragOutItem(Table.slotList[0].data);
        Assert.Equal([0, 1, 2, 5, 6, null], Shown);
    }

    [Fact]
    public void EquipmentChangesPlacesWithItsPicture()
    {
        var table = new ViewObject("Equipment", sample.Object) { LocalPosition = new Vector3(600, -40, -50) }.Add<StorageTable>();
        table.template = Resources.Template("Views/Slots/EquipmentSlot");
        table.InitSquads();
        var piece = new EquipmentData
        {
            gid = 7, id = GDSProxy.Instance.gdsVO!.EquipmentGeneralInfo!.Keys.Select(key =>
            int.Parse(key, CultureInfo.InvariantCulture)).First(), equipClass = 2, level = 1
        };
        table.PutIntoEmptySlot(piece);

        Drag(table.slotList[0], 128, 0);

        Assert.Equal([null, piece], table.slotList[..2].Select(slot => slot.data));
        Assert.Equal([false, true], table.slotList[..2].Select(slot => ((StorageItem_Equipment)slot).equipment.ota_icon!.IsLoaded()));
    }

    private UICardPageItem Tile(int gid) => sample.grid.Object.GetAll<UICardPageItem>().First(tile => tile.GetInnerData()?.gid == gid);

    private void Choose(int cards)
    {
        for (int gid = 0; gid < cards; gid++)
            host.Tap(Tile(gid));
        host.Step(1);
    }

    private void Drag(Component thing, float x, float y)
    {
        host.Drag(thing, new Vector2(x, y));
        host.Step(1);
    }
}
