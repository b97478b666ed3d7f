namespace Game.Shop;

public class SimpleShopItemVO
{
}
