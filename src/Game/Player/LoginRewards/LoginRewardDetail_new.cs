namespace Game.Player.LoginRewards;

/// <summary>What the player has just collected. It can't be dismissed before it has sprung open.</summary>
public sealed class LoginRewardDetail_new : Component
{
    public RewardStrip rewards = null!;

    private bool isOpen;

    public void SetContent(RewardVO? received)
    {
        SetActive(received != null);
        if (received == null)
            return;
        isOpen = false;
        rewards.SetRewards(RewardEntries.Of(received));
        SoundHelper.PlaySFX(SoundName.ON_NOTIFY_LOGINBONUS);
    }

    public void HideView() => SetContent(null);

    private void AnimInFinished() => isOpen = true;

    private void OnDismiss()
    {
        if (isOpen)
            HideView();
    }
}
