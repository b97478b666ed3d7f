namespace Game.Shop;

public class ShopItemBuyVo
{
}
