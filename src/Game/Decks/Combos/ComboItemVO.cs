namespace Game.Decks.Combos;

/// <summary>A combo skill and the cards that form it.</summary>
public class ComboItemVO
{
    public int skill;

    /// <summary>Base ids in the index of all combos, instance ids where the player's cards form the combo.</summary>
    public List<int> cards = [];

    public List<DeckItemVO> deckItems = [];
}
