namespace Game.Inventory;

public class ItemCollectedResponseVO : BaseVO
{
    public List<RewardBaseVO>? added;
}
