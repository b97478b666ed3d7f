namespace Game.Quests.Sweeps;

public sealed class CityEventSweepInterruptVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;
    public CityEventSweepRewardVO? rewards;
}
