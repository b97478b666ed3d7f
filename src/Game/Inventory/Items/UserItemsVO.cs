namespace Game.Inventory.Items;

/// <summary>What buying, using or selling changed.</summary>
public class UserItemsVO : BaseVO
{
    public List<UserItem>? userItems;
    public ShopItemBuyVo? buyItem;
}
