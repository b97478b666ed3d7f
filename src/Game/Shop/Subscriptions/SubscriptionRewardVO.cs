namespace Game.Shop.Subscriptions;

/// <summary>The days of an opened subscription chest.</summary>
public sealed class SubscriptionRewardVO : BaseVO
{
    public int itemId;
    public int daysLeft;
    public List<SubscriptionRewardItemVO>? rewards;

    /// <summary>Offer another chest when the screen is closed.</summary>
    public bool showBuy;
}
