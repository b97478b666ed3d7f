namespace Game.Inventory.Rewards;

/// <summary>What a battle or a quest step drops.</summary>
public sealed class DropVO
{
    public List<DeckItemVO>? cardList;

    /// <summary>Bosses that were found.</summary>
    public List<BossItemVO>? bossList;

    public List<EquipmentData>? equipList;

    /// <summary>Counts by item id.</summary>
    public Dictionary<string, int>? itemList;

    public int AP;
    public int BP;
    public int NAP;
    public int NBP;
    public int friendPoint;
    public TalkVO? talk;

    /// <summary>Cards, equipment and items as rewards ready to be shown. The other gains are not among them.</summary>
    public List<RewardBaseVO> ConvertToRewardBaseVOs()
    {
        List<RewardBaseVO> rewards =
        [
            .. (cardList ?? []).Select(card => new RewardBaseVO(GDS_TYPE.T_CARD, card.baseId, card.count)),
            .. (equipList ?? []).Select(equip => new RewardBaseVO(GDS_TYPE.T_EQUIPMENT, equip.id, equip.count)),
            .. (itemList ?? []).Select(item => new RewardBaseVO(GDS_TYPE.T_ITEM, ItemId(item.Key), item.Value)),
        ];

        foreach (var reward in rewards)
            reward.fixData();

        return rewards;
    }

    private static int ItemId(string key) => Utils.NumberOf(key) ?? 0;
}
