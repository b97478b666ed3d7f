namespace Game.Vip.Histories;

public sealed class VipGachaEventsVO : BaseVO
{
    public List<VipGachaEventVO>? history;
}
