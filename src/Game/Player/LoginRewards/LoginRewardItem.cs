namespace Game.Player.LoginRewards;

/// <summary>One day of the strip: its first reward, ringed today and checked once it is past.</summary>
public sealed class LoginRewardItem : Component
{
    public ItemIcon icon = null!;
    public Label quantity = null!;
    public DayMarks? marks;

    private DeckItemVO? card;

    public void SetContent(DailyBonusVO bonus, int today)
    {
        marks?.Show(bonus.day, isToday: bonus.day == today, isTaken: bonus.day < today);
        var first = RewardEntries.Of(bonus.reward).FirstOrDefault();
        card = first?.card;
        icon.Show(first);
        int count = card != null ? bonus.qny : first?.count ?? 0;
        quantity.Text = count > 1 ? "X " + Utils.IntToString(count) : "";
    }

    private void OnDayClick()
    {
        if (card != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }
}
