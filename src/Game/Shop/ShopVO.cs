namespace Game.Shop;

public class ShopVO
{
}
