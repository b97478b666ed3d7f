namespace Game.Upgrades.Enhance;

/// <summary>What it takes to train a card and its copies and to evolve them into one, all in one go.</summary>
public static class EvolveChain
{
    public const int GoldenCard = 1003;

    /// <summary>First forms that fit into a chain.</summary>
    public const int MostUnits = 8;

    /// <summary>A feeder that is worth more than the whole need times this would be wasted.</summary>
    private const float MostOfNeed = 1.1f;

    /// <summary>The first forms that a card stands for.</summary>
    public static int UnitsOf(DeckItemVO card) => 1 << (card.evolveLevel - 1);

    /// <summary>A golden card pays for the last level of each card, even of those that the chain brings forth.</summary>
    public static int GoldenCardsNeeded(IReadOnlyCollection<DeckItemVO> chain) =>
        2 * chain.Count - 1 - chain.Count(card => card.level >= card.maxLevel);

    /// <summary>Merges the list pair by pair, and adds up the experience of all cards on the way.</summary>
    public static int CalculateCardsEvolveExp(List<DeckItemVO> list, out DeckItemVO finalCard)
    {
        int experience = 0;
        while (list.Count > 1)
        {
            // A first card that is ahead waits until the others have caught up.
            int first = list.Count > 2 && list[0].evolveLevel != list[1].evolveLevel ? 1 : 0;
            for (int i = first; i < list.Count - 1; i++)
            {
                experience += ExperienceLacking(list[i]) + ExperienceLacking(list[i + 1]);
                list[i] = CardUtility.CalcEvolveValue(list[i], list[i + 1], max: true);
                list.RemoveAt(i + 1);
            }
        }

        finalCard = list[0];
        return experience + ExperienceLacking(finalCard);
    }

    /// <summary>The first cards of the list that nobody will miss, until they cover the need or run out.</summary>
    public static List<DeckItemVO> FindSacrificeCards(int need, IEnumerable<DeckItemVO> offered, int most)
    {
        int limit = (int)(need * MostOfNeed);
        int gathered = 0;
        var taken = new List<DeckItemVO>();
        foreach (var card in offered.Where(AutoEnhanceFilter))
        {
            if (gathered >= need || taken.Count == most)
                break;
            int experience = (int)GDSProxy.Instance.CalculateCardExp(card);
            if (experience > limit)
                continue;
            taken.Add(card);
            gathered += experience;
        }

        return taken;
    }

    public static bool AutoEnhanceFilter(DeckItemVO card) =>
        card.CanGoUnasked() && !(card.IsHighRare() || card.IsEvolved() || card.IsFeederCard());

    /// <summary>One counted copy for the cards of each kind and level, the fewest stars first.</summary>
    public static DeckItemVO[] SortSacrifices(IEnumerable<DeckItemVO> cards) =>
    [
        .. cards.GroupBy(card => (card.baseId, card.level), (_, alike) =>
        {
            var sample = alike.First().Clone();
            sample.count += alike.Count() - 1;
            return sample;
        }).OrderBy(card => card.star),
    ];

    private static int ExperienceLacking(DeckItemVO card) => GDSProxy.Instance.CalculateExpToLevel(card.level, card.maxLevel - 1, card.star);
}
