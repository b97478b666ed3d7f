namespace Game.Upgrades.Enhance;

/// <summary>A card before and after it was fed.</summary>
public sealed class EnhanceResultVO : BaseVO
{
    public DeckItemVO? newCard;
    public DeckItemVO? oldCard;

    /// <summary>The experience that VIP added.</summary>
    public int EXPByVIP;
}
