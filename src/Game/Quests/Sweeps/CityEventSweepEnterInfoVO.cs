namespace Game.Quests.Sweeps;

public sealed class CityEventSweepEnterInfoVO : BaseVO
{
    public CityEventSweepMediator.SweepState sweepstate;

    /// <summary>The item in which the event counts.</summary>
    public int scoreId;

    /// <summary>The running plan.</summary>
    public int plan;

    /// <summary>In seconds; the client counts them down.</summary>
    public int remainTime;

    public List<CityEventSweepItemVO>? config;

    /// <summary>Gathered so far.</summary>
    public CityEventSweepRewardVO? rewards;

    public CityEventSweepItemVO? GetSweepItem(int id) => config?.Find(item => item.plan == id);
}
