namespace Game.Quests.CityEvents;

public class CityEventSweepCheck
{
    /// <summary>0 when no sweep runs.</summary>
    public int sweepstate;

    public int eventId;
}
