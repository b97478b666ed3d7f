namespace Game.Decks;

/// <summary>Cards and a party made of them.</summary>
public class GetCardsVO : BaseVO
{
    public DeckItemVO[]? cards;

    /// <summary>The card's own id for each slot, -1 for an empty one.</summary>
    public int[]? deck;

    public int totalATK;
    public int totalHP;
    public int totalCost;

    /// <summary>Above 0 for each squad that is open.</summary>
    public int[]? unlocked;

    /// <summary>The player's level at which each squad opens.</summary>
    public int[]? unlockLevel;

    /// <summary>The combos as the server finds them, in the whole party and in each squad. For developers to compare.</summary>
    public DebugComboItemVO[]? globalCombo;

    public DebugComboItemVO[][]? teamCombo;
    public DeckProfileVO? profileObj = new();

    public GetCardsVO()
    {
    }

    /// <summary>New cards of these kinds. Their own ids, by which the deck names them, count from 0.</summary>
    public GetCardsVO(int[] cardIds, int[] deck)
    {
        cards = [.. GDSProxy.Instance.gds_GetMulitCard(cardIds)];
        for (int i = 0; i < cards.Length; i++)
            cards[i].gid = i;
        this.deck = deck;
    }
}
