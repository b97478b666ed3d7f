namespace Game.Assets.Downloads;

public sealed partial class OTAItemData
{
    public OTAItemTypeData? typeData;
    public int count;

    public void fixData() => typeData?.fixData();
}
