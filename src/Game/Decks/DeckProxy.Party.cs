namespace Game.Decks;

// Questions about the party in the slots.
public partial class DeckProxy
{
    public const string Attack = nameof(DeckItemVO.ATK);
    public const string Health = nameof(DeckItemVO.HP);

    private static readonly Dictionary<string, Func<DeckItemVO, int>> CardFields = typeof(DeckItemVO).GetFields()
        .Where(member => member.FieldType == typeof(int) && !member.IsStatic)
        .ToDictionary(member => member.Name, member => new Func<DeckItemVO, int>(card => (int)member.GetValue(card)!));

    private static IEnumerable<DeckItemVO> SlotCards => cardSlots.OfType<DeckItemVO>();

    /// <summary>The sum of one of the cards' values, such as "ATK".</summary>
    public static int SumOf(IEnumerable<DeckItemVO?> cards, string property) => ValuesOf(cards, property).Sum();

    /// <summary>The slots of one squad of a party, empty ones included.</summary>
    public static List<DeckItemVO?> SquadOf(IEnumerable<DeckItemVO?>? party, int squad) =>
        party == null || squad is < 0 or >= nSquad ? [] : [.. party.Skip(squad * nSquadSize).Take(nSquadSize)];

    public bool IsSquadLocked(int squad) => squad > maxSquadIndex;

    /// <summary>The player's level at which a squad opens; 0 when the server didn't say.</summary>
    public int GetUnlockLevel(int squad) => data?.unlockLevel?.ElementAtOrDefault(squad) ?? 0;

    /// <summary>How many slots are open.</summary>
    public int GetTeamSize() => (maxSquadIndex + 1) * nSquadSize;

    /// <summary>How many squads have four cards.</summary>
    public int GetFullTeamNum() => cardSlots.Chunk(nSquadSize).Count(squad => squad.Count(card => card?.id > 0) == nSquadSize);

    /// <summary>Every open squad is full.</summary>
    public bool IsFull() => GetFullTeamNum() == maxSquadIndex + 1;

    public bool IsDeckEmpty() => !SlotCards.Any();

    /// <summary>A party without a leader can't be saved.</summary>
    public bool IsLeaderEmpty() => cardSlots.FirstOrDefault() is not { gid: >= 0 };

    /// <summary>A card of this base id stands in the party.</summary>
    public bool IsDuplicated(int baseId) => SlotCards.Any(card => card.baseId == baseId);

    public bool IsCardInParty(int gid) => SlotCards.Any(card => card.gid == gid);

    /// <summary>This very card stands in the party, not a stored copy of it.</summary>
    public bool IscardSlots(int gid) => SlotCards.Any(card => card.gid == gid && card is not MirrorDeckItemVO);

    public List<DeckItemVO?> GetCardInSquad(int squad) => SquadOf(cardSlots, squad);

    /// <param name="property">"ATK" or "HP".</param>
    public int CalculateSquadProperty(int squad, string property) => property is Attack or Health ? SumOf(GetCardInSquad(squad), property) : 0;

    public int GetSumByProperty(string property) => SumOf(cardSlots, property);

    public int GetMaxByProperty(string property) => ValuesOf(cardSlots, property).Append(-1).Max();

    public int GetMinByProp(string property) => ValuesOf(cardSlots, property).DefaultIfEmpty().Min();

    /// <summary>The ids of the cards of one clan or gender, if there are enough of them.</summary>
    /// <param name="condition">The value and the least number of cards, as in "2_4".</param>
    public List<int> GetCountByProperty(IEnumerable<DeckItemVO?> cards, string property, string condition)
    {
        if (property is not (nameof(DeckItemVO.clan) or nameof(DeckItemVO.gender)) || condition.Split('_') is not [var value, var least])
            return [];
        List<int> ids =
            [.. cards.OfType<DeckItemVO>().Where(card => CardFields[property](card) == (Utils.NumberOf(value) ?? 0)).Select(card => card.id)];
        return ids.Count < Utils.NumberOf(least) ? [] : ids;
    }

    public (int HP, int ATK, int Speed) CalTeamInfo(IReadOnlyList<DeckItemVO?> cards) =>
        (SumOf(cards, Health), SumOf(cards, Attack), SumOf(cards, nameof(DeckItemVO.speed)));

    private static IEnumerable<int> ValuesOf(IEnumerable<DeckItemVO?> cards, string property) =>
        CardFields.TryGetValue(property, out var read) ? cards.OfType<DeckItemVO>().Select(read) : [];
}
