namespace Game.Data;

/// <summary>What a card's rarity is worth.</summary>
public sealed class GDS_RareVO
{
    public int Star;

    /// <summary>Experience factor of a card that is fed to another.</summary>
    public float BaseExp;

    public float BasePrice;
    public float BaseMergeCost;
    public float BaseEvolveCost;
}
