namespace Game.Decks;

// What a party is worth, and what it costs.
public partial class DeckProxy
{
    /// <summary>What each full squad takes off the party's cost.</summary>
    public const int FullSquadDiscount = 10;

    private const int ScorePerEvolution = 1000;
    private const int PlainStars = 2;
    private const float WeightPerStar = 0.1f;
    private const float ScorePerStep = 10000f;

    private static readonly (int From, string Letter)[] Ladder =
        [(1, "e"), (2, "d"), (3, "c"), (5, "b"), (10, "a"), (15, "s"), (30, "ss"), (40, "sss")];

    /// <summary>The rank by the realm's table; show it through <see cref="DeckRankUtil"/>.</summary>
    public string GetDeckRank(IEnumerable<DeckItemVO?> cards) => GDSProxy.Instance.GetDeckRank((int)ScoreOf(cards));

    /// <summary>The party's rank by the built-in ladder.</summary>
    public string GetDeckRankByStar() => GetRankByStar((int)(ScoreOf(cardSlots) / ScorePerStep));

    public string GetRankByStar(int value) => Ladder.LastOrDefault(step => value >= step.From, Ladder[0]).Letter;

    public int CalculateTotalCost() => GetSumByProperty(nameof(DeckItemVO.cost)) - FullSquadDiscount * GetFullTeamNum();

    /// <summary>The server reckons the same way, so the single precision and the cut-off average are part of the rule.</summary>
    private static float ScoreOf(IEnumerable<DeckItemVO?> slots)
    {
        List<DeckItemVO> cards = [.. slots.OfType<DeckItemVO>()];
        if (cards.Count == 0)
            return 0;
        int sum = cards.Sum(card => card.HP + card.ATK + Math.Max(card.evolveLevel - 1, 0) * ScorePerEvolution);
        int stars = cards.Sum(card => card.star) / cards.Count;
        return (1f + WeightPerStar * Math.Max(stars - PlainStars, 0)) * sum;
    }
}
