namespace Game.Quests.Sweeps;

/// <summary>Opens the dialog that stops a sweep.</summary>
/// <param name="RemainTime">In seconds.</param>
public sealed record CityEventInterruptUIVo(CityEventSweepItemVO Plan, int RemainTime)
{
    /// <summary>What comes back of a cost when this many seconds are left.</summary>
    public int RefundOf(int count, int secondsLeft) => Plan.time > 0 ? (int)((long)count * secondsLeft / Plan.time) : 0;
}
