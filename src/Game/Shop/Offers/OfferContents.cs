namespace Game.Shop.Offers;

/// <summary>The contents of offers, as reward cells and as a numbered list.</summary>
public static class OfferContents
{
    /// <summary>Those above 0, in the order given.</summary>
    public static IEnumerable<QuestRewardNewVO> Values(params (int Subtype, int Amount)[] values) =>
        values.Where(value => value.Amount > 0).Select(value => QuestRewardNewVO.Of(GDS_TYPE.T_PLAYERINFO, value.Subtype, value.Amount)!);

    /// <summary>The cards, then the items.</summary>
    public static IEnumerable<QuestRewardNewVO> Things(BeginnerReward reward) =>
        RewardEntries.Of(reward.card, reward.item?.Select(item => new RewardBaseVO(GDS_TYPE.T_ITEM, item.itemId, item.count)));

    public static string List(IEnumerable<QuestRewardNewVO> entries) => string.Concat(entries.Select(
        (entry, i) => $"{GetRewardIndexString(i + 1)}{NameOf(entry)} x {Utils.IntToString(entry.count)}"));

    public static string NameOf(QuestRewardNewVO entry) => entry switch
    {
        { card: { } card } => Names.OfCard(card.id),
        { extra: { IsItem: true } item } => Names.OfItem(item.subtype),
        _ => DataStr.getString("vitem.name_3.sub_" + Utils.IntToString(entry.extra?.subtype ?? 0)),
    };

    private static string GetRewardIndexString(int index) => $"\n  {Utils.IntToString(index)}.{(index < 10 ? "   " : " ")}";
}
