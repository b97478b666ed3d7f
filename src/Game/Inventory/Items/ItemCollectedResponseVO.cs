namespace Game.Inventory.Items;

public class ItemCollectedResponseVO : BaseVO
{
    public List<RewardBaseVO>? added;
}
