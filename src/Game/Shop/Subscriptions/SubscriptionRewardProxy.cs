namespace Game.Shop.Subscriptions;

[StartupModel(40)]
public sealed class SubscriptionRewardProxy() : Proxy(NAME)
{
    public const string NAME = "SubscriptionRewardProxy";

    /// <summary>Looks into a subscription chest, which takes today's reward out of it.</summary>
    public void getRewardItems(string? gid) => Ask<SubscriptionRewardVO>(
        "PackService.viewSubChest", new() { ["gid"] = gid }, reply => SendNotification(ApplicationFacade.SUBSCRIPTION_REWARD_DATA_READY, reply));
}
