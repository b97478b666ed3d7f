namespace Game.Shop.Entries;

public class SimpleShopItemVO : ShopVO
{
    public int itemType;
    public int itemId;
    public int itemCount;
}
