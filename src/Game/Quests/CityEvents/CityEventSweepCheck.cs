namespace Game.Quests.CityEvents;

public sealed class CityEventSweepCheck
{
    /// <summary>0 when no sweep runs.</summary>
    public int sweepstate;

    public int eventId;
}
