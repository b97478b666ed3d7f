namespace Game.Inventory.Items;

public sealed class ItemCollectedResponseVO : BaseVO
{
    public List<RewardBaseVO>? added;

    /// <summary>How many things that are.</summary>
    public int Taken => added?.Sum(thing => thing.count) ?? 0;
}
