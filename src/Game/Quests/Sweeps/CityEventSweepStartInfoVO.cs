namespace Game.Quests.Sweeps;

public sealed class CityEventSweepStartInfoVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;
}
