namespace Game.Vip.Previews;

/// <summary>The rewards of one tier, on a ground that grows with them.</summary>
public sealed class RewardPreviewRateView : Component
{
    private const float TitleHeight = 50;

    public Sprite ground = null!;
    public Label title = null!;
    public RewardStrip rewards = null!;

    private List<QuestRewardNewVO> entries = [];

    public void SetContent(RareItemVO tier)
    {
        title.Text = DataStr.getString("RewardPreview.Title." + Utils.IntToString(tier.rare));
        entries = [.. (tier.cardId ?? "").Split(',').Select(Create).OfType<QuestRewardNewVO>()];
        int lines = (entries.Count + rewards.perLine - 1) / rewards.perLine;
        ground.LocalScale = ground.LocalScale with { Y = lines * rewards.step.Y * rewards.LocalScale.Y + TitleHeight };
    }

    /// <summary>Only rows in the window have cells: the pool of pictures is smaller than a summon's list of cards.</summary>
    public void ShowWithin(ScrollPanel window)
    {
        var box = Bounds.Of(ground.Object, window.Object);
        bool isSeen = box.Bottom < window.ClipBox.Top && box.Top > window.ClipBox.Bottom;
        if (isSeen != rewards.Lines > 0)
            rewards.SetRewards(isSeen ? entries : null);
    }

    /// <summary>How many there are isn't given, and a cell writes no count of 0.</summary>
    private static QuestRewardNewVO? Create(string entry) =>
        RewardPreviewProxy.SplitEventString(entry) is var (type, id) ? QuestRewardNewVO.Of(type, id, 0) : null;
}
