namespace Game.Shop;

public class SubscriptionRewardVO
{
}
