namespace Game.Home;

/// <summary>The events of the event centre. Answers "GameService.getEventCenterInfo".</summary>
public class EventCenterVO : BaseVO
{
    public int curId;
    public List<EventItemInfo>? EventItems;
    public bool bIngoreMask;
}
