namespace Game.Shop;

public class ShopRewardVO
{
}
