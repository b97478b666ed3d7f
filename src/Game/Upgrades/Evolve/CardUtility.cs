namespace Game.Upgrades.Evolve;

/// <summary>Which cards can evolve together, and what comes of them.</summary>
public static class CardUtility
{
    /// <summary>A chain's cards count as this far above their highest level.</summary>
    public const int LevelsAboveMax = 2;

    public static GDSProxy GdsProxy => GDSProxy.Instance;

    public static List<DeckItemVO> GetEvolveCards(IEnumerable<DeckItemVO> allCards, DeckItemVO targetCard) =>
        [.. allCards.Where(card => card.canEvolve && canCardSEvolve(targetCard, card))];

    /// <summary>Whether the first card can evolve by taking in the second.</summary>
    public static bool canCardSEvolve(DeckItemVO a, DeckItemVO b) => a.gid != b.gid && a.baseId == b.baseId && a.evolveLevel >= b.evolveLevel;

    public static DeckItemVO[] FindsCardsByBaseId(IEnumerable<DeckItemVO> cards, int baseId) => [.. cards.Where(card => card.baseId == baseId)];

    /// <summary>The card that these two become; the base card must have a next form.</summary>
    /// <param name="max">Both are trained to their end first.</param>
    public static DeckItemVO CalcEvolveValue(DeckItemVO baseCard, DeckItemVO sacrifice, bool max)
    {
        var evolved = GdsProxy.gds_GetNextEvolveCard(baseCard.id)!.ToDeckItemVO();
        EvolveCardAddition(evolved, max ? GetMaxCard(baseCard) : baseCard);
        EvolveCardAddition(evolved, max ? GetMaxCard(sacrifice) : sacrifice);
        (evolved.baseHP, evolved.baseATK) = (evolved.HP, evolved.ATK);
        return evolved;
    }

    public static DeckItemVO GetMaxCard(DeckItemVO card)
    {
        var trained = card.Clone();
        trained.level = card.maxLevel + LevelsAboveMax;
        return GdsProxy._Update_HP_ATK(trained);
    }

    /// <summary>Adds what a parent passes on.</summary>
    public static void EvolveCardAddition(DeckItemVO finalCard, DeckItemVO card)
    {
        finalCard.HP += card.getBonusHP();
        finalCard.ATK += card.getBonusATK();
    }
}
