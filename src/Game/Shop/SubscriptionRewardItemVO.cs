namespace Game.Shop;

public class SubscriptionRewardItemVO
{
}
