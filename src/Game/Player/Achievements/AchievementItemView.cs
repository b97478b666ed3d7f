namespace Game.Player.Achievements;

/// <summary>One achievement. The row's place is the middle of its upper edge.</summary>
public sealed class AchievementItemView : Component
{
    public OTA_Texture icon = null!;
    public Label title = null!;
    public Label description = null!;
    public Label tips = null!;
    public Slider progressBar = null!;
    public Label progress = null!;
    public ViewObject claimTrigger = null!;
    public ViewObject showRewardsTrigger = null!;
    public ViewObject completedMark = null!;

    /// <summary>Unfolds from the row's lower edge.</summary>
    public ViewObject rewardsRoot = null!;
    public RewardStrip rewards = null!;

    /// <summary>The place in the list that the row stands for now.</summary>
    [SetByCode, NotCopied] public int itemIndex;
    [SetByCode, NotCopied] public Action? OnShowRewards;
    [SetByCode, NotCopied] public Action? OnClaim;

    /// <summary>Until then a click is the second of a double click, and would undo the first.</summary>
    private float deafUntil;

    public void SetContent(AchievementItemVO item)
    {
        if (string.IsNullOrEmpty(item.imageName))
            icon.SetAchievementIcon(item.ID);
        else
            icon.SetAchievementIcon(item.imageName);
        title.Text = item.GetTitle();
        description.Text = item.GetDescription();
        tips.Text = item.GetTips();

        int total = item.GetTotalStep();
        int shown = Math.Min(item.CurrentStep, total);
        progress.Text = $"{Utils.IntToString(shown)}/{Utils.IntToString(total)}";
        progressBar.Value = item.bClaimed ? 1 : (float)shown / total;
        completedMark.Active = item.bClaimed;
        claimTrigger.Active = item.IsClaimable();
        showRewardsTrigger.Active = !item.IsClaimable();
        rewards.SetRewards(RewardEntries.Of(item.Rewards?.OrderBy(reward => reward.IsCard)));
    }

    public void SetShowReward(bool isShown, float seconds)
    {
        var scale = new Vector3(1, isShown ? 1 : 0, 1);
        Tween.StopAll(rewardsRoot);
        deafUntil = Clock.RealTime + 2 * seconds;
        if (seconds > 0)
        {
            rewardsRoot.Active = true;
            Tween.Scale(rewardsRoot, scale, seconds).OnDone(() => rewardsRoot.Active = isShown);
            return;
        }

        rewardsRoot.LocalScale = scale;
        rewardsRoot.Active = isShown;
    }

    private void OnShowRewardsClicked()
    {
        if (Clock.RealTime < deafUntil)
            return;
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        OnShowRewards?.Invoke();
    }

    private void OnClaimClicked() => OnClaim?.Invoke();
}
