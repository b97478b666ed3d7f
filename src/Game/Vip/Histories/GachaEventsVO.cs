namespace Game.Vip.Histories;

/// <summary>What has been summoned lately.</summary>
public sealed class GachaEventsVO : BaseVO
{
    public List<GachaEventVO>? events;
}
