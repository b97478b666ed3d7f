namespace Game.Decks.Combos;

/// <summary>A combo skill and the cards that form it.</summary>
public class ComboItemVO
{
    public int skill;

    /// <summary>In the index, how many of the cards form the combo, no more and no fewer; 0 for all.</summary>
    public int needed;

    /// <summary>Base ids in the index of all combos, instance ids where the player's cards form the combo.</summary>
    public List<int> cards = [];

    public List<DeckItemVO> deckItems = [];
}
