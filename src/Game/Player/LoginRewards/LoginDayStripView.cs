using System.Collections;

namespace Game.Player.LoginRewards;

/// <summary>The login bonus as a row of days that leads to a final card. The game shows the three slots instead.</summary>
public sealed class LoginDayStripView : Component
{
    private const float DetailDelay = 1;
    private const float DetailSeconds = 9;

    public LoginRewardItem dayTemplate = null!;
    public Grid cardGrid = null!;
    public Card adCard = null!;
    public Label titleLabel = null!;
    public Label bottomLabel = null!;
    public ViewObject vipInfo = null!;
    public DownCounting vipCounter = null!;
    public Label vipTime = null!;
    public LoginRewardDetail detailScreen = null!;

    private string adCardName = "";

    /// <summary>The last of the days is the final card.</summary>
    public void InitRewardCard(IReadOnlyList<DailyBonusVO> days, int today)
    {
        DestroyItems();
        foreach (var day in days.SkipLast(1))
            Utils.AddChild(cardGrid.Object, dayTemplate).SetContent(day, today);
        cardGrid.Reposition();
        if (days is [.., { reward.card: [var final, ..] }])
            InitAdCard(final);
    }

    public void SetText(int totalDays, int today)
    {
        titleLabel.Text = DataStr.getString("login.statusReward.title", today);
        bottomLabel.Text = totalDays == today
            ? DataStr.getString("login.statusReward.finalDay")
            : DataStr.getString("login.statusReward.daysLeft", totalDays - today, adCardName);
    }

    public void SetVIPCountdown(int seconds)
    {
        vipInfo.Active = ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) && seconds >= 0;
        vipCounter.updateHandler += OnVIPCountdownBeat;
        vipCounter.timeSecs = seconds;
    }

    public IEnumerator WaitAndShowDetailScreen(DailyBonusVO today, DailyBonusVO tomorrow)
    {
        yield return Wait.Seconds(DetailDelay);
        detailScreen.SetContent(today, tomorrow);
        yield return Wait.Seconds(DetailSeconds);
        detailScreen.Show(false);
    }

    public void DestroyItems() => cardGrid.Object.DestroyChildren();

    private void InitAdCard(DeckItemVO final)
    {
        adCard.SetActive(true);
        adCard.SetDecorator(final);
        adCardName = final.Name;
    }

    private void OnVIPCountdownBeat(object? sender, SimpleEventArgs beat)
    {
        if (beat.data is int left and > 0)
            vipTime.Text = Utils.FormatDowncount(left);
    }

    private void OnCloseClick() => SetActive(false);
}
