namespace Game.Player.FirstDays;

/// <summary>The cards of the first days in a row, and the button that draws today's.</summary>
[StartupView(114, ApplicationFacade.MODULE_DAILY_REWARD)]
public sealed class DailyRewardView : Component
{
    public DailyRewardItem[] days = [];
    public PictureButton drawButton = null!;
    public ComboDetailView comboDetail = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void ShowCombo(ComboItemVO combo)
    {
        comboDetail.SetActive(true);
        comboDetail.SetContent(combo);
    }

    protected override void Created() => Follow(PlayerInfoProxy.GetPlayerInfo, _ => ShowDays());

    private void ShowDays()
    {
        var player = PlayerInfoProxy.Instance!;
        int today = player.GetCurDayByDailyReward() is >= 0 and var day ? day : days.Length - 1;
        bool isDrawn = player.IsDrawnCurDailyReward;
        drawButton.isEnabled = !isDrawn;
        for (int i = 0; i < days.Length; i++)
        {
            days[i].Clicked = reward => Act(DailyRewardConstants.ACTION_CARD, reward);
            days[i].SetContent(GDSProxy.Instance.gdsVO?.newPlayerDaily?.ElementAtOrDefault(i), i, today, isDrawn);
        }
    }

    private void OnCloseClick() => Act(DailyRewardConstants.ACTION_CLOSE);

    private void OnDrawClick() => Act(DailyRewardConstants.ACTION_DRAW);

    private void Act(string action, object? data = null)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(action, data);
    }
}
