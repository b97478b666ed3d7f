namespace Game.Upgrades.Enhance;

/// <summary>The cards that can be enhanced.</summary>
public class GetEnhanceCardsVO : BaseVO
{
    public DeckItemVO[]? cards;

    /// <summary>The own ids of those that stand in a party.</summary>
    public int[]? deck;

    /// <summary>The own ids of those that only the player's own hand may feed, because a party has a place for them.</summary>
    public int[]? spared;

    public int autoEnhanceRate;

    /// <summary>1 while experience can't be bought.</summary>
    public int disableAutoEnhace;
}
