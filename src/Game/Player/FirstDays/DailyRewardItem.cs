namespace Game.Player.FirstDays;

/// <summary>The card of one of the first days.</summary>
public sealed class DailyRewardItem : Component
{
    public Card card = null!;
    public DayMarks marks = null!;

    [SetByCode, NotCopied] public Action<GDS_DailyReward?>? Clicked;

    private GDS_DailyReward? reward;

    /// <param name="day">From 0, like <paramref name="today"/>.</param>
    public void SetContent(GDS_DailyReward? ofDay, int day, int today, bool isTodayDrawn)
    {
        reward = ofDay;
        if (ofDay?.card is [var first, ..])
            card.SetDecorator(first);
        marks.Show(day + 1, isToday: day == today, isTaken: day < today || (day == today && isTodayDrawn));
    }

    private void OnDayClick() => Clicked?.Invoke(reward);
}
