namespace Game.Upgrades.Prayer;

public sealed class PrayCardItemVo
{
    public int cardId;

    /// <summary>The card's price: candles in a prayer, gems in a donation.</summary>
    public int candleMax;
}
