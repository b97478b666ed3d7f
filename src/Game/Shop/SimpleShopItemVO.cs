namespace Game.Shop;

public class SimpleShopItemVO : ShopVO
{
    public int itemType;
    public int itemId;
    public int itemCount;
}
