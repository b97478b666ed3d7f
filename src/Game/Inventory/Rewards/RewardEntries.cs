namespace Game.Inventory.Rewards;

/// <summary>Brings the many shapes in which replies name rewards into the one that cells show.</summary>
public static class RewardEntries
{
    /// <summary>Cards first, then equipment and all else. A card that the static data lacks is left out.</summary>
    public static List<QuestRewardNewVO> Of(IEnumerable<DeckItemVO>? cards, IEnumerable<RewardBaseVO>? others) =>
        [.. (cards ?? []).Select(Entry), .. Of(others)];

    public static List<QuestRewardNewVO> Of(RewardVO? rewards) => Of(rewards?.card, rewards?.extra);

    public static List<QuestRewardNewVO> Of(IEnumerable<RewardBaseVO>? rewards) => [.. (rewards ?? []).Select(Entry).OfType<QuestRewardNewVO>()];

    /// <param name="itemStrings">Such as "1_33:5,3_4:100".</param>
    public static List<QuestRewardNewVO> Of(string? itemStrings) =>
        [.. (ItemHelper.ConvertToBaseItemVoArray(itemStrings) ?? []).Select(Entry).OfType<QuestRewardNewVO>()];

    private static QuestRewardNewVO Entry(DeckItemVO card) => new() { count = card.count, card = card };

    private static QuestRewardNewVO? Entry(RewardBaseVO reward) => reward is EquipmentData equip
        ? new QuestRewardNewVO { count = equip.count, equip = equip }
        : QuestRewardNewVO.Of(reward.type, reward.subtype, reward.count);

    private static QuestRewardNewVO? Entry(BaseItemVO item) =>
        QuestRewardNewVO.Of(item.type, item.GetCardDeckItemVO()?.id ?? item.subtype, item.count);
}
