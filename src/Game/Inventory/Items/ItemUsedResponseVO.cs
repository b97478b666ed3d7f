namespace Game.Inventory.Items;

public sealed class ItemUsedResponseVO : UserItemsVO
{
    /// <summary>What using the item gave.</summary>
    public List<RewardBaseVO>? added;
}
