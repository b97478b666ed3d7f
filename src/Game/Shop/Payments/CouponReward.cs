namespace Game.Shop.Payments;

/// <summary>Shows what came on top of the gems.</summary>
public class CouponReward : Component
{
    public RewardStrip rewards = null!;

    public void show(IEnumerable<QuestRewardNewVO> extras)
    {
        SetActive(true);
        rewards.SetRewards(extras);
        MainContainer.ShowScreenMask(true, owner: this);
    }

    public void onCloseClick() => SetActive(false);
}
