namespace Game.Cards.Sorting;

/// <summary>
/// Sorts and filters lists of cards. The view objects of a list carry their card with it. What to sort by is given by the
/// name of a card's field.
/// </summary>
public class SortingCard : Component
{
    private const int Owned = 1;
    private const int Missing = 2;

    private static readonly Dictionary<string, Func<DeckItemVO, int>> Fields = new()
    {
        ["get"] = card => card.get,
        ["clan"] = card => card.clan,
        ["HP"] = card => card.HP,
        ["ATK"] = card => card.ATK,
        ["cost"] = card => card.cost,
        ["star"] = card => card.star,
        ["speed"] = card => card.speed,
        ["evolveLevel"] = card => card.evolveLevel,
        ["level"] = card => card.level,
        ["foilBonus"] = card => card.foilBonus,
        ["gid"] = card => card.gid,
        ["id"] = card => card.id,
        ["baseId"] = card => card.baseId,
        ["gold"] = card => card.gold,
    };

    [SetByCode] public DeckItemVO? data;

    public static void Sort(List<ViewObject> list, string prop1, bool desc1) => Order(list, CardOf, (FieldOf(prop1), desc1));

    /// <summary>Cards that are equal in both follow the order in which they were given their own ids.</summary>
    public static void TwiceSort(List<ViewObject> list, string prop1, bool desc1, string prop2, bool desc2) =>
        Order(list, CardOf, (FieldOf(prop1), desc1), (FieldOf(prop2), desc2), (card => card.gid, false));

    public static void TwiceSort(QuestRewardNewVO[] list, string prop1, bool desc1) =>
        Order(list, reward => reward.card, (FieldOf(prop1), desc1), (card => card.gid, desc1), (card => card.id, desc1));

    /// <summary>
    /// The order of the card grid: copies of a card stand together, and among equal stars evolved cards don't part from their family.
    /// </summary>
    public static void TwiceSort2(List<UICardPageItemVO> list, string prop1, bool desc1)
    {
        Func<DeckItemVO, int> second = prop1 == "star" ? card => GDSProxy.Instance.gds_GetCardOriginalStar(card.baseId) : card => card.baseId;
        Order(list, item => item.data,
            (FieldOf(prop1), desc1), (second, desc1), (card => card.baseId, desc1),
            (card => card.id, desc1), (card => card.level, desc1), (card => card.gid, desc1));
    }

    /// <summary>Puts the largest first, in the array itself.</summary>
    public static DeckItemVO[] ResortDeckitemVo(DeckItemVO[] list, string prop1)
    {
        Order(list, card => card, (FieldOf(prop1), true));
        return list;
    }

    /// <summary>The cards that fit all filters; 0 leaves one out. Without any filter it is the given list itself.</summary>
    /// <param name="ownedIndex">1 for cards that the player has, 2 for those that are missing.</param>
    /// <param name="isOwnedHandler">Tells whether the player has a card of a family.</param>
    public static List<UICardPageItemVO> AllSelect(List<UICardPageItemVO> list, out List<UICardPageItemVO> result, int rareIndex, int clanIndex,
        int genderIndex, int ownedIndex, Func<int, bool>? isOwnedHandler, bool isReset = false)
    {
        if (isReset || (rareIndex, clanIndex, genderIndex, ownedIndex) == (0, 0, 0, 0))
            return result = list;

        return result = list.FindAll(item =>
            item?.data is { } card && GDSProxy.Instance.gds_GetCard(card.baseId) is { } family
            && (rareIndex < 1 || family.Star == rareIndex)
            && (clanIndex < 1 || family.Clan == clanIndex)
            && (genderIndex < 1 || family.Gender == genderIndex)
            && FitsOwner(card.baseId, ownedIndex, isOwnedHandler));
    }

    /// <param name="isOwnedHandler">Tells whether the player has all cards of a group.</param>
    public static List<UICardGroupPageItemVO> AllSelectCatalogGroup(List<UICardGroupPageItemVO> list, out List<UICardGroupPageItemVO> result,
        int ownedIndex, Func<int, bool>? isOwnedHandler) =>
        result = ownedIndex == 0 ? list : list.FindAll(group => group?.Datas != null && FitsOwner(group.GroupId, ownedIndex, isOwnedHandler));

    private static bool FitsOwner(int id, int ownedIndex, Func<int, bool>? isOwned) =>
        isOwned == null || ownedIndex is not (Owned or Missing) || isOwned(id) == (ownedIndex == Owned);

    /// <summary>Null for a name that no field has; the list then stays as it is.</summary>
    private static Func<DeckItemVO, int>? FieldOf(string name)
    {
        if (!Fields.TryGetValue(name, out var field))
            Log.Warning($"Cards can't be sorted by \"{name}\"");
        return field;
    }

    private static DeckItemVO? CardOf(ViewObject item) => item.Get<SortingCard>()?.data;

    /// <summary>Sorts by the first step in which two differ. What has no card goes to the end.</summary>
    private static void Order<T>(IList<T> list, Func<T, DeckItemVO?> cardOf, params (Func<DeckItemVO, int>? Value, bool IsDescending)[] steps)
    {
        if (steps.Any(step => step.Value == null))
            return;
        (T Item, DeckItemVO? Card)[] sorted = [.. list.Select(item => (item, cardOf(item)))];
        Array.Sort(sorted, (a, b) => Compare(a.Card, b.Card, steps));
        for (int i = 0; i < sorted.Length; i++)
            list[i] = sorted[i].Item;
    }

    private static int Compare(DeckItemVO? a, DeckItemVO? b, (Func<DeckItemVO, int>? Value, bool IsDescending)[] steps)
    {
        if (a == null || b == null)
            return (a == null).CompareTo(b == null);

        foreach (var (value, isDescending) in steps)
        {
            int order = value!(a).CompareTo(value(b));
            if (order != 0)
                return isDescending ? -order : order;
        }

        return 0;
    }
}
