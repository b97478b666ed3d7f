namespace Game.Player.LoginRewards;

/// <summary>One day's bonus, with the time until it opens or expires.</summary>
public class LoginRewardItem_new : Component
{
    public Label dayLabel = null!;
    public RewardStrip rewards = null!;
    public ViewObject collectButton = null!;
    public CountDown countDown = null!;

    /// <summary>Lights the slot while it can be collected.</summary>
    public ViewObject glow = null!;
    public ViewObject collectedMark = null!;

    public event Action? CollectClick;

    public void SetContent(DailyBonusVO bonus)
    {
        bool isOpen = bonus.countDown < 0;
        dayLabel.Text = DataStr.getString("npdailyreward.day", bonus.day);
        rewards.SetRewards(RewardEntries.Of(bonus.reward));
        collectedMark.Active = false;
        SetCollectBtnEnable(isOpen);
        countDown.suffix = DataStr.getString(isOpen ? "loginRewards.Information.expires" : "loginRewards.Information.canClaim");
        countDown.SetCountDown(Math.Abs(bonus.countDown), _ => SetCollectBtnEnable(false));
    }

    public void MarkCollected() => collectedMark.Active = true;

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
