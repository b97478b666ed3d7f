namespace Game.Social.Inbox.Widgets;

/// <summary>A present of the realm with its story. Its position is that of its top edge, and it is as high as its text needs.</summary>
public sealed class InboxSpecialRewardItem : Component
{
    /// <summary>From the end of the description to the middle of the rewards, and from there to the entry's end.</summary>
    private const float HalfOfRewards = 52;

    public Label lab_title = null!;
    public Label lab_des = null!;
    public Sprite ground = null!;

    /// <summary>The rewards and the button, below the description.</summary>
    public ViewObject lowerPart = null!;

    public RewardStrip rewardItemRoot = null!;
    public ViewObject collectBtn = null!;

    /// <summary>Stands in the button's place afterwards.</summary>
    public ViewObject collectedMark = null!;

    public event Action<int>? OnCollectClick;

    public int itemId { get; private set; }

    public void SetContent(SpecialRewardVO reward)
    {
        itemId = reward.id;
        lab_title.Text = DataStr.getString(reward.subject ?? "");
        lab_des.Text = DataStr.getString(reward.body ?? "");
        rewardItemRoot.SetRewards(reward.rewards);
        float middle = lab_des.LocalPosition.Y - lab_des.PixelSize.Y - HalfOfRewards;
        lowerPart.LocalPosition = lowerPart.LocalPosition with { Y = middle };
        ground.LocalScale = ground.LocalScale with { Y = HalfOfRewards - middle };
    }

    public void ShowCollected(bool isCollected)
    {
        collectBtn.Active = !isCollected;
        collectedMark.Active = isCollected;
    }

    private void Collect()
    {
        SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
        ShowCollected(true);
        OnCollectClick?.Invoke(itemId);
    }
}
