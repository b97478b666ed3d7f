namespace Game.Inventory.Items;

/// <summary>What lies in the backpack or in the card vault.</summary>
public sealed class InventoryVO : BaseVO
{
    /// <summary>The backpack's unlocked slots, 16 a page.</summary>
    public int slotNum;

    public List<QuestRewardNewVO>? properties;

    /// <summary>Subscription boxes, which are shown first.</summary>
    public List<QuestRewardNewVO>? specialItems;

    /// <summary>The gems that the next page costs, by <see cref="slotNum"/>.</summary>
    public Dictionary<string, int>? slotCost;

    /// <summary>For each entry, how many came from other realms. Counts only when it is as long as <see cref="properties"/>.</summary>
    public List<int>? numbersOfGlobal;

    /// <summary>Puts the special entries before the others.</summary>
    public void fixData()
    {
        if (properties is not { Count: > 0 })
            properties = specialItems;
        else if (specialItems is { Count: > 0 })
            properties = [.. specialItems, .. properties];

        // Or a second call would list them twice.
        specialItems = null;
    }
}
