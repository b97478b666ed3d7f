namespace Game.Social.Invites;

/// <summary>The row of a tier.</summary>
public sealed class FriendRewardsCollectItemView : Component
{
    public Label condition = null!;
    public RewardStrip rewardsRoot = null!;
    public PictureButton collectImgBtn = null!;
    public Sprite finishSprite = null!;

    private FriendRewardsCollectItemVO? data;

    public void SetContent(FriendRewardsCollectItemVO tier, int levelLimit)
    {
        data = tier;
        condition.Text = DataStr.getString("friendcode.rewards.desc2", levelLimit, tier.count);
        rewardsRoot.SetRewards(tier.reward);
        collectImgBtn.SetActive(tier.state != FriendRewardsCollectItemVO.COLLECTED);
        collectImgBtn.isEnabled = tier.state == FriendRewardsCollectItemVO.READY;
        finishSprite.SetActive(tier.state == FriendRewardsCollectItemVO.COLLECTED);
    }

    private void OnCollectClick() => GetInParents<FriendRewardsView>()?.Report("fr_collect", data);
}
