namespace Game.Player.LoginRewards;

/// <summary>What a cell in a run of days says of its day: its number or "today", a ring while it waits, a check once it is taken.</summary>
public sealed class DayMarks : Component
{
    public Label dayLabel = null!;
    public ViewObject goldenRing = null!;
    public ViewObject checkMark = null!;

    /// <param name="day">From 1.</param>
    public void Show(int day, bool isToday, bool isTaken)
    {
        dayLabel.Text = isToday ? DataStr.getString("npdailyreward.today") : DataStr.getString("npdailyreward.day", day);
        goldenRing.Active = isToday && !isTaken;
        checkMark.Active = isTaken;
    }
}
