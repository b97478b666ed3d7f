namespace Game.Player.LoginRewards;

/// <summary>Today's reward fades in and makes room for tomorrow's. The view file has the steps and their times.</summary>
public sealed class LoginRewardDetail : Component
{
    public Label title = null!;
    public LoginRewardItem todayReward = null!;
    public LoginRewardItem tomorrowReward = null!;

    public void SetContent(DailyBonusVO today, DailyBonusVO tomorrow)
    {
        title.Text = DataStr.getString("login.statusReward.title", today.day);
        todayReward.SetContent(today, today.day);
        tomorrowReward.SetContent(tomorrow, today.day);
        Show(true);
        SoundHelper.PlaySFX(SoundName.ON_NOTIFY_LOGINBONUS);
    }

    public void Show(bool isShown) => SetActive(isShown);

    private void OnDismiss() => Show(false);
}
