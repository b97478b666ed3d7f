namespace Game.Data;

/// <summary>What a card's evolve level is worth.</summary>
public sealed class GDS_CardEvolveLevelVO
{
    public int level;

    /// <summary>Experience factor of a card that is fed to another.</summary>
    public float BaseExp;

    public float sellPrice;
}
