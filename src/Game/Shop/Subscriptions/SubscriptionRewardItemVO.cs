namespace Game.Shop.Subscriptions;

public sealed class SubscriptionRewardItemVO
{
    /// <summary>From 1.</summary>
    public int day;

    public bool isToday;
    public SubscriptionRewardItemStatus status;
    public QuestRewardNewVO? reward;
}
