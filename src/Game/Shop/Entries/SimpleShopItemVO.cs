namespace Game.Shop.Entries;

public sealed class SimpleShopItemVO : ShopVO
{
    public int itemType;
    public int itemId;
    public int itemCount;
}
