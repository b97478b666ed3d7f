namespace Game.Inventory;

/// <summary>One reward: the first of card, extra and equipment that is there.</summary>
public class QuestRewardNewVO
{
    public int count;
    public DeckItemVO? card;
    public RewardItemVO? extra;
    public EquipmentData? equip;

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
