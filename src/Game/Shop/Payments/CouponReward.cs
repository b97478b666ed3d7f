namespace Game.Shop.Payments;

/// <summary>Shows what came on top of the gems.</summary>
public sealed class CouponReward : Component
{
    public RewardStrip rewards = null!;

    private Action? next;

    public void show(IEnumerable<QuestRewardNewVO> extras)
    {
        next = null;
        SetActive(true);
        rewards.SetRewards(extras);
        MainContainer.ShowScreenMask(true, owner: this);
    }

    /// <summary>Does this when the player has closed the list, or at once if none is shown.</summary>
    public void Then(Action action)
    {
        if (Object.Active)
            next = action;
        else
            action();
    }

    public void onCloseClick()
    {
        SetActive(false);
        next?.Invoke();
    }
}
