namespace Game.Vip.Summons;

/// <summary>What has been summoned lately.</summary>
public class GachaEventsVO : BaseVO
{
    public List<GachaEventVO>? events;
}
