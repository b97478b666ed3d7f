namespace Game.Upgrades.Enhance;

/// <summary>The cards that can be enhanced.</summary>
public sealed class GetEnhanceCardsVO : BaseVO
{
    public DeckItemVO[]? cards;

    /// <summary>The gids of those that stand in a party.</summary>
    public int[]? deck;

    public int autoEnhanceRate;

    /// <summary>1 while experience can't be bought.</summary>
    public int disableAutoEnhace;
}
