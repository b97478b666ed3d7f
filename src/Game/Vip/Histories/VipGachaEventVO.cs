namespace Game.Vip.Histories;

/// <summary>A past turn of the wheel, with its prize.</summary>
public sealed class VipGachaEventVO : GachaEventVO
{
    public int itemId;
    public int itemCount = 1;
}
