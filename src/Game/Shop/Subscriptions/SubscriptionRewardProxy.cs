namespace Game.Shop.Subscriptions;

[StartupModel(40)]
public sealed class SubscriptionRewardProxy() : BaseProxy(NAME)
{
    public const string NAME = "SubscriptionRewardProxy";

    /// <summary>Looks into a subscription chest, which takes today's reward out of it.</summary>
    public void getRewardItems(string? gid)
    {
        Dictionary<string, string?> form = GenDic("PackService.viewSubChest", ItemProxy.ITEM_SERVICE_POST ? "api/pack/viewsubchest.php" : RequestConsts.Gateway);
        form["gid"] = gid;
        Post<SubscriptionRewardVO>(form, reply => SendNotification(ApplicationFacade.SUBSCRIPTION_REWARD_DATA_READY, reply));
    }
}
