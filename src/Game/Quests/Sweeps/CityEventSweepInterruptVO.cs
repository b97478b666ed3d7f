namespace Game.Quests.Sweeps;

public class CityEventSweepInterruptVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;
    public CityEventSweepRewardVO? rewards;
}
