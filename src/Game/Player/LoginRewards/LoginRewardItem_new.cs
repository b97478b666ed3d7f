namespace Game.Player.LoginRewards;

/// <summary>One day's bonus, with the time until it opens or expires.</summary>
public sealed class LoginRewardItem_new : Component
{
    public Label dayLabel = null!;
    public RewardStrip rewards = null!;

    /// <summary>More than two rewards make their cells smaller.</summary>
    public ViewObject rewardRoot = null!;

    public ViewObject collectButton = null!;

    /// <summary>Stands in the button's place once the bonus has come.</summary>
    public ViewObject checkMark = null!;

    public CountDown countDown = null!;

    /// <summary>Lights the slot while it can be collected.</summary>
    public ViewObject glow = null!;

    public event Action? CollectClick;

    public void SetContent(DailyBonusVO bonus)
    {
        bool isOpen = bonus.countDown < 0;
        dayLabel.Text = DataStr.getString("npdailyreward.day", bonus.day);
        rewards.SetRewards(RewardEntries.Of(bonus.reward));
        float zoom = Math.Min(1, 2f / Math.Clamp(rewards.Cells.Count, 1, rewards.perLine));
        rewardRoot.LocalScale = new Vector3(zoom, zoom, 1);
        checkMark.Active = false;
        SetCollectBtnEnable(isOpen);
        countDown.suffix = DataStr.getString(isOpen ? "loginRewards.Information.expires" : "loginRewards.Information.canClaim");
        countDown.SetCountDown(Math.Abs(bonus.countDown), _ => SetCollectBtnEnable(false));
    }

    /// <summary>The count-down ends, and the button goes with it.</summary>
    public void RewardCollect()
    {
        if (CollectClick == null)
            return;
        countDown.CountDownSecond = 0;
        CollectClick();
    }

    private void SetCollectBtnEnable(bool isOpen) => collectButton.Active = glow.Active = isOpen;
}
