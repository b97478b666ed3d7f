namespace Game.Quests.Sweeps;

public class CityEventSweepStartInfoVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;
}
