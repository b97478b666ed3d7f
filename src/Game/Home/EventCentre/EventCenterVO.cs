namespace Game.Home.EventCentre;

/// <summary>The events of the event centre. Answers "GameService.getEventCenterInfo".</summary>
public sealed class EventCenterVO : BaseVO
{
    public int curId;
    public List<EventItemInfo>? EventItems;
    public bool bIngoreMask;

    /// <summary>Reckons when the events end. Call it once, when the reply has arrived.</summary>
    public void FixData()
    {
        foreach (var item in EventItems ?? [])
        {
            if (item.leftSec > 0)
                item.endTime = Utils.getUnixTime_UTC_NOW() + item.leftSec;
        }
    }
}
