namespace Game.Inventory.Rewards;

/// <summary>One reward: the first of card, extra and equipment that is there.</summary>
public sealed class QuestRewardNewVO
{
    public int count;
    public DeckItemVO? card;
    public RewardItemVO? extra;
    public EquipmentData? equip;

    /// <summary>An entry for this many of a thing; null for a card that the static data lacks.</summary>
    /// <param name="type">One of <see cref="GDS_TYPE"/>.</param>
    public static QuestRewardNewVO? Of(int type, int id, int count)
    {
        if (type != GDS_TYPE.T_CARD)
            return new QuestRewardNewVO { count = count, extra = new RewardItemVO { type = type, subtype = id, count = count } };
        if (GDSProxy.Instance.gds_GetDeckItemVO(id) is not { } card)
            return null;
        card.count = count;
        return new QuestRewardNewVO { count = count, card = card };
    }

    /// <summary>What isn't a card.</summary>
    public RewardItemVO? Thing => extra ?? equip;

    /// <summary>Sets the count here and in the reward itself.</summary>
    public void SetCount(int n)
    {
        count = n;

        if (card != null)
            card.count = n;
        else if (extra != null)
            extra.count = n;
        else if (equip != null)
            equip.count = n;
    }

    public void Add(int n) => SetCount(count + n);
}
