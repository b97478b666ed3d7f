namespace Game.Shop.Subscriptions;

/// <summary>The red dot on a cell whose subscription chest has something to claim.</summary>
public sealed class SubscriptionRewardNotifier : Component
{
    public ViewObject redAlert = null!;

    public void setRedAlert(bool isOn) => redAlert.Active = isOn;
}
