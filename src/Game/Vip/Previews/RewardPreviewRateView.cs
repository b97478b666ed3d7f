namespace Game.Vip.Previews;

/// <summary>The rewards of one tier, on a ground that grows with them.</summary>
public class RewardPreviewRateView : Component
{
    private const float TitleHeight = 50;

    public Sprite ground = null!;
    public Label title = null!;
    public RewardStrip rewards = null!;

    public void SetContent(RareItemVO tier)
    {
        title.Text = DataStr.getString("RewardPreview.Title." + Utils.IntToString(tier.rare));
        rewards.SetRewards((tier.cardId ?? "").Split(',').Select(Create).OfType<QuestRewardNewVO>());
        ground.LocalScale = ground.LocalScale with { Y = rewards.Lines * rewards.step.Y * rewards.LocalScale.Y + TitleHeight };
    }

    private static QuestRewardNewVO? Create(string entry) =>
        RewardPreviewProxy.SplitEventString(entry) is var (type, id) ? QuestRewardNewVO.Of(type, id, 1) : null;
}
