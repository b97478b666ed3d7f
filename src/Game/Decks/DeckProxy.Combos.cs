namespace Game.Decks;

// The combos that cards form with each other.
public partial class DeckProxy
{
    public const int SmallestSquadCombo = 2;

    private const string SquadCombo = "Squadcombo";

    /// <summary>All skills by their id.</summary>
    public static Dictionary<string, SkillVO>? skillGds;

    /// <summary>The combos in which a card takes part, by its base id.</summary>
    public static Dictionary<int, List<ComboItemVO>> cardComboList = [];

    /// <summary>The combos by their skill.</summary>
    public static Dictionary<int, ComboItemVO> comboMap = [];

    public SkillVO? GetSkill(int skillId) => skillGds?.GetValueOrDefault(Utils.IntToString(skillId));

    public ComboItemVO? GetComboVoById(int skillId) => comboMap.GetValueOrDefault(skillId);

    /// <summary>The combos of a card, those of the fewest cards first. The list is the index's own: only read it.</summary>
    /// <param name="exceptSingle">Leaves out combos that the card forms alone.</param>
    public List<ComboItemVO> GetComboListByCardID(int baseId, bool exceptSingle = false)
    {
        if (!cardComboList.TryGetValue(baseId, out var combos))
            return [];
        if (exceptSingle)
            combos = combos.FindAll(static combo => combo.cards.Count > 1);
        combos.Sort(static (a, b) => (a.deckItems.Count, a.skill).CompareTo((b.deckItems.Count, b.skill)));
        return combos;
    }

    /// <summary>Finds out which cards form combos.</summary>
    public void GenerateCardComboList()
    {
        if (skillGds == null)
            return;
        cardComboList.Clear();
        comboMap.Clear();
        foreach (var skill in skillGds.Values)
        {
            if (skill is { whenTrigger: SquadCombo, switchSpecial: { Length: > 0 } cards })
                AddCombo(new ComboItemVO { skill = skill.skillId, needed = skill.needCardNumber }, cards.Split(','));
        }
    }

    /// <summary>The combos that these cards form together.</summary>
    /// <param name="minimum">Leaves out combos that need all their cards and have fewer than this.</param>
    public List<ComboItemVO> CalculateCombos(IReadOnlyList<DeckItemVO?>? cards, int minimum)
    {
        var combos = new List<ComboItemVO>();
        if (cards is not { Count: > 0 } || skillGds == null)
            return combos;

        foreach (var skill in skillGds.Values)
        {
            if (!SquadCombo.Equals(skill?.whenTrigger, StringComparison.OrdinalIgnoreCase) || string.IsNullOrEmpty(skill!.switchSpecial))
                continue;
            if (CheckSpecialCards(cards, skill.switchSpecial, skill.needCardNumber) is { } found
                && (skill.needCardNumber != 0 || found.Count >= minimum))
                AddToComboList(combos, skill, found);
        }

        return combos;
    }

    /// <summary>The combos of two cards or more in a squad.</summary>
    public List<ComboItemVO> CalculateSquadCombo(int squad) => CalculateCombos(GetCardInSquad(squad), SmallestSquadCombo);

    /// <summary>The cards of these base ids, if exactly as many as needed are there; null otherwise.</summary>
    /// <param name="needed">0 asks for all.</param>
    public List<DeckItemVO>? CheckSpecialCards(IReadOnlyList<DeckItemVO?> cards, string baseIds, int needed)
    {
        string[] wanted = baseIds.Split(',');
        List<DeckItemVO> found =
            [.. wanted.Select(Utils.NumberOf).Select(baseId => cards.FirstOrDefault(card => card?.baseId == baseId)).OfType<DeckItemVO>()];
        return found.Count == (needed == 0 ? wanted.Length : needed) ? found : null;
    }

    public void AddToComboList(List<ComboItemVO> combos, SkillVO skill, List<DeckItemVO> found)
    {
        if (found.Count > 0)
            combos.Add(new ComboItemVO { skill = skill.skillId, cards = found.ConvertAll(card => card.gid), deckItems = found });
    }

    /// <summary>The combos that each of these cards forms alone.</summary>
    public List<ComboItemVO> GetCombosByCard(IEnumerable<DeckItemVO?> cards) =>
    [
        .. cards.OfType<DeckItemVO>()
            .SelectMany(card => cardComboList.GetValueOrDefault(card.baseId) ?? [])
            .Where(combo => combo.cards.Count == 1),
    ];

    /// <summary>The combos that a squad's cards form alone, and one more if given.</summary>
    public List<ComboItemVO> GetSelfSingleCombo(int squad, ComboItemVO? extra = null)
    {
        var combos = GetCombosByCard(GetCardInSquad(squad));
        if (extra != null)
            combos.Add(extra);
        return combos;
    }

    private static void AddCombo(ComboItemVO combo, string[] cards)
    {
        foreach (string card in cards)
        {
            if (Utils.NumberOf(card) is not { } baseId || baseId <= 0)
            {
                Log.Warning($"Please check combo {combo.skill}: \"{card}\" is no card");
                return;
            }

            combo.cards.Add(baseId);
            if (GDSProxy.Instance.gds_GetDeckItemVO(baseId) is { } record)
                combo.deckItems.Add(record);
            if (!cardComboList.TryGetValue(baseId, out var combos))
                cardComboList[baseId] = combos = [];
            combos.Add(combo);
            comboMap.TryAdd(combo.skill, combo);
        }
    }
}
