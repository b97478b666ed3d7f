namespace Game.Vip.Boxes;

/// <summary>What emptying a box brings.</summary>
public sealed class BoxGachaFinalRewardDialog : ScreenDialog
{
    public RewardStrip ItemsRoot = null!;

    public void SetContent(List<QuestRewardNewVO>? rewards) => ItemsRoot.SetRewards(rewards);

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    private void Close() => SetActive(false);
}
