namespace Game.Upgrades.Decompose;

/// <summary>The cards that can be decomposed.</summary>
public sealed class DecomposeCardsVO : BaseVO
{
    public List<DeckItemVO>? cards;
    public int countdown;

    /// <summary>Seconds until a card can be extracted again.</summary>
    public int extractCountDown;

    public DecomposeTimes? sacrifice;
}
