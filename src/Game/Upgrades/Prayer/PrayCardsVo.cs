namespace Game.Upgrades.Prayer;

/// <summary>The cards that can be prayed for.</summary>
public sealed class PrayCardsVo : BaseVO
{
    public PrayCardItemVo[] prayCards = [];
}
