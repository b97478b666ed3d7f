namespace Game.MiniGames.ScratchCards;

/// <summary>A prize that pops up for a moment.</summary>
public sealed class DropItemView : Component
{
    private const float Delay = 0.05f;

    public ItemIcon icon = null!;
    public Label count = null!;

    public void SetContent(RewardBaseVO? reward)
    {
        CancelCalls();
        SetActive(reward != null);
        if (reward == null)
            return;
        icon.Show(reward);
        Utils.SetLabel(count, reward.count);
        var dropAnimation = Get<TweenScale>()!;
        dropAnimation.ResetToStart();
        CallLater(dropAnimation.PlayForward, Delay);
    }

    private void Hide() => SetActive(false);
}
