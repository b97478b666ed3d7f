namespace Game.Decks;

// Which of the cards the upgrade screens can offer.
public partial class DeckProxy
{
    /// <summary>The cards that this one can evolve with; without one, all cards that have such a partner.</summary>
    public List<DeckItemVO> GetEvolveCards(DeckItemVO? card = null)
    {
        List<DeckItemVO> paired = [.. cardMap.Values.Where(other => other.canEvolve && cardBaseIdMap.GetValueOrDefault(other.baseId) >= 2)];
        if (card != null)
            return paired.FindAll(other => canCardSEvolve(card, other));

        paired.RemoveAll(other => GDSProxy.Instance.gds_GetNextEvolveCard(other.id) == null);
        var families = paired.ToLookup(other => other.baseId);
        return paired.FindAll(candidate => families[candidate.baseId].Any(partner => canCardSEvolve(candidate, partner)));
    }

    /// <summary>Whether the first card can evolve by taking in the second.</summary>
    public bool canCardSEvolve(DeckItemVO a, DeckItemVO b) => CardUtility.canCardSEvolve(a, b);

    public void EvolveAddCard(DeckItemVO card)
    {
        cardMap[card.gid] = card;
        if (card.canEvolve)
            AddBaseIdFlag(card.baseId, 1);
    }

    public void EvolveDelCard(DeckItemVO card)
    {
        cardMap.Remove(card.gid);
        if (card.canEvolve)
            AddBaseIdFlag(card.baseId, -1);
    }

    /// <summary>The cards that can be foiled or recast, without this one.</summary>
    public List<DeckItemVO> GetFoilCards(DeckItemVO? except = null) =>
    [
        .. cardMap.Values.Where(card =>
            card.gid != except?.gid && (!card.isFoil || card.CanRecast()) && GDSProxy.Instance.gds_GetCard(card.id)?.canFoil > 0),
    ];
}
