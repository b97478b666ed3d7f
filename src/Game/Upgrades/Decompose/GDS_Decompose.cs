namespace Game.Upgrades.Decompose;

public sealed class GDS_Decompose
{
    public int evolveLevel1;
    public int evolveLevel2;
    public int evolveLevel3;
    public int evolveLevel4;
}
