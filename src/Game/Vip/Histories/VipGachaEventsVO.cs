namespace Game.Vip.Histories;

public class VipGachaEventsVO : BaseVO
{
    public List<VipGachaEventVO>? history;
}
