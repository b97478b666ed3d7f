namespace Game.Vip.Boxes;

/// <summary>What emptying a box brings.</summary>
public class BoxGachaFinalRewardDialog : Component
{
    public RewardStrip ItemsRoot = null!;
    public Label title = null!;

    public void SetContent(List<QuestRewardNewVO>? rewards, string? titleKey = null)
    {
        ItemsRoot.SetRewards(rewards);
        if (titleKey != null)
            title.Text = DataStr.getString(titleKey);
    }

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    private void Close() => SetActive(false);
}
