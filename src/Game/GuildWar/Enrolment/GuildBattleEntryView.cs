using System.Globalization;

namespace Game.GuildWar.Enrolment;

/// <summary>The battle times on offer, in the player's own time. A time may have a second battle, which stands beside it.</summary>
[StartupView(119, ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, KeepsDepth = true)]
public sealed class GuildBattleEntryView : Component
{
    public const string ACTION_CLOSE = "close";
    public const string ACTION_ESCAPE = "quitGame";

    private const string Gap = "  ";
    private const float ColumnWidth = 480;

    private static readonly string[] weekDays =
        ["gvg.time.sun", "gvg.time.mon", "gvg.time.tues", "gvg.time.wed", "gvg.time.thur", "gvg.time.fri", "gvg.time.sat"];

    public List<CheckBox> mCheckboxList = [];
    public List<CheckBox> mSecondeCheckboxList = [];
    public ViewObject firstTimeContainer = null!;
    public ViewObject go_secondTimeContainer = null!;
    public Sprite spr_boxBG = null!;
    [SetByCode] public IActionHandler? actionHandler;

    private IReadOnlyList<GVGEntryTime> offered = [];
    private int mSelectedId = 1;

    /// <summary>"1_3_30", a weekday from Sunday, hour and minute in UTC, as the player reads it; empty for any other text.</summary>
    /// <param name="zone">By how much the player is ahead of UTC.</param>
    public static string GetLocalTime(string? start, TimeSpan zone)
    {
        if (start?.Split('_').Select(NumberOf).ToArray() is not [int weekDay, int hour, int minute])
            return "";

        int day = weekDay < weekDays.Length ? weekDay : 0;
        long seconds = hour * 3600L + minute * 60L + (long)zone.TotalSeconds;
        day += seconds switch { < 0 => -1, >= Utils.secondsPerDay => 1, _ => 0 };
        return DataStr.getString(weekDays[(day + weekDays.Length) % weekDays.Length]) + Gap + Utils.ts2HMTime(seconds);
    }

    public static string GetLocalTime(string? start) => GetLocalTime(start, Clock.Now.Offset);

    public void SetContent(int timeId, IReadOnlyList<GVGEntryTime> times)
    {
        offered = times;
        foreach (var (box, time) in mCheckboxList.Zip(times))
            Fill(box, time, time.battleStartTime);

        foreach (var (box, time) in mSecondeCheckboxList.Zip(times))
        {
            box.SetActive(HasSecondBattle(time));
            Fill(box, time, time.secondStartTime);
        }

        bool hasSecondTime = times.Take(mSecondeCheckboxList.Count).Any(HasSecondBattle);
        go_secondTimeContainer.Active = hasSecondTime;
        firstTimeContainer.LocalPosition = firstTimeContainer.LocalPosition with { X = hasSecondTime ? -go_secondTimeContainer.LocalPosition.X : 0 };
        spr_boxBG.LocalScale = spr_boxBG.LocalScale with { X = hasSecondTime ? 2 * ColumnWidth : ColumnWidth };
        Select(timeId);
    }

    public string GetEnrollResultContent()
    {
        var chosen = offered.FirstOrDefault(time => time.timeID == mSelectedId);
        string second = chosen != null && HasSecondBattle(chosen) ? Gap + GetLocalTime(chosen.secondStartTime) : "";
        return DataStr.getString("gvg.TimeSetting.01", GetLocalTime(chosen?.battleStartTime) + second);
    }

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(QuitGame));

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private static int? NumberOf(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static bool HasSecondBattle(GVGEntryTime time) => !string.IsNullOrEmpty(time.secondStartTime);

    private void Fill(CheckBox box, GVGEntryTime time, string? start)
    {
        box.Object.GetAll<Label>(hiddenToo: true)[0].Text = GetLocalTime(start);
        box.OnStateChange = isChecked =>
        {
            if (isChecked)
                Select(time.timeID);
        };
    }

    /// <summary>All boxes are of one group, but both battles of a time are chosen together.</summary>
    private void Select(int timeId)
    {
        mSelectedId = timeId;
        foreach (var (box, time) in mCheckboxList.Zip(offered).Concat(mSecondeCheckboxList.Zip(offered)))
            box.SetSilently(time.timeID == timeId);
    }

    private void OnClickOkBtn() => NewGvGProxy.Instance?.UpdateGvgEntryTime(mSelectedId);

    private void OnClickCloseBtn() => actionHandler?.handleAction(ACTION_CLOSE, false);

    private void QuitGame() => actionHandler?.handleAction(ACTION_ESCAPE);
}
