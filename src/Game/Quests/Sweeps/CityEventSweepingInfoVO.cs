namespace Game.Quests.Sweeps;

public sealed class CityEventSweepingInfoVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;
    public int remainTime;

    /// <summary>Gathered since the last poll.</summary>
    public CityEventSweepRewardVO? newRewards;

    /// <summary>Gathered in all.</summary>
    public CityEventSweepRewardVO? haveRewards;
}
