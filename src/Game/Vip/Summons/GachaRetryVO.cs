namespace Game.Vip.Summons;

/// <summary>How often a VIP may exchange a summoned card.</summary>
public sealed class GachaRetryVO
{
    public bool gachaCanRetry;
    public int gachaRetryCount;
    public int gachaRetryMaxCount;
}
