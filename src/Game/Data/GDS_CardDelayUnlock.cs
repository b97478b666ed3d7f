namespace Game.Data;

public sealed class GDS_CardDelayUnlock
{
    public int Star;

    /// <summary>Seconds that a new card of this star stays locked.</summary>
    public int cooldown_time;
}
