using System.Globalization;

namespace Game.Decks;

// The combos that cards form with each other.
public partial class DeckProxy
{
    private const string SquadCombo = "Squadcombo";

    /// <summary>All skills by their id.</summary>
    public static Dictionary<string, SkillVO>? skillGds;

    /// <summary>The combos in which a card takes part, by its base id.</summary>
    public static Dictionary<int, List<ComboItemVO>> cardComboList = [];

    /// <summary>The combos by their skill.</summary>
    public static Dictionary<int, ComboItemVO> comboMap = [];

    public SkillVO? GetSkill(int skillId) => skillGds?.GetValueOrDefault(skillId.ToString(CultureInfo.InvariantCulture));

    public ComboItemVO? GetComboVoById(int skillId) => comboMap.GetValueOrDefault(skillId);

    /// <summary>The combos of a card, those of the fewest cards first. The list is the index's own: read it only.</summary>
    /// <param name="exceptSingle">Leaves out combos that the card forms alone.</param>
    public List<ComboItemVO> GetComboListByCardID(int baseId, bool exceptSingle = false)
    {
        if (!cardComboList.TryGetValue(baseId, out List<ComboItemVO>? combos))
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
        foreach (SkillVO? skill in skillGds.Values)
        {
            if (skill is { whenTrigger: SquadCombo, switchSpecial: { Length: > 0 } cards })
                AddCombo(new ComboItemVO { skill = skill.skillId }, cards.Split(','));
        }
    }

    private static void AddCombo(ComboItemVO combo, string[] cards)
    {
        foreach (string card in cards)
        {
            if (!int.TryParse(card, NumberStyles.Integer, CultureInfo.InvariantCulture, out int baseId) || baseId <= 0)
            {
                Log.Warning($"Please check combo {combo.skill}: \"{card}\" is no card");
                return;
            }

            combo.cards.Add(baseId);
            if (GDSProxy.Instance.gds_GetDeckItemVO(baseId) is { } record)
                combo.deckItems.Add(record);
            if (!cardComboList.TryGetValue(baseId, out List<ComboItemVO>? combos))
                cardComboList[baseId] = combos = [];
            combos.Add(combo);
            comboMap.TryAdd(combo.skill, combo);
        }
    }
}
