namespace Game.Ui.Countdowns;

/// <summary>
/// Shows points that come back with time, such as stamina, and the time until the next one. Both take turns in one place
/// unless there is room for both.
/// </summary>
public sealed class TimeRecoverLabel : Component
{
    private const float TurnSeconds = 5;
    private const string Red = "[FF0000]";
    private const string MarkEnd = "[-]";

    public Slider? slider_value;
    public Sprite? blood_spr;
    public Label? lb_value;
    public ViewObject? button;

    /// <summary>The time until the next point.</summary>
    public Label? countdown_value;

    public ViewObject? countdown_value_obj;

    /// <summary>An empty store is written in red.</summary>
    public bool changeLabelColor = true;

    /// <summary>Value and time take turns; off shows both.</summary>
    public bool changeTimeAlpha = true;

    private int curInitValue;
    private int maxInitValue;
    private int recoverValueSpeed;
    private float valueTime_;
    private float updateTime;
    private int valueShow_ = -1;
    private float beginShowValueTime = -1;
    private bool showValueRemainTime;

    /// <summary>The points shown last.</summary>
    public int oldValue { get; private set; }

    private static PlayerInfo? Player => PlayerInfoProxy.GetPlayerInfo();

    /// <summary>
    /// Starts from what the server said: points, their maximum, seconds for each point (0 when none come back) and
    /// seconds until the next one.
    /// </summary>
    public void Init(int cur, int max, int speed, float recover)
    {
        curInitValue = cur;
        maxInitValue = max;
        recoverValueSpeed = speed;
        valueTime_ = recover;
        updateTime = Clock.RealTime;
        valueShow_ = -1;
        SetCurValue(cur, max);
    }

    /// <summary>Points above the maximum aren't shown.</summary>
    public void SetCurValue(int currValue, int maxValue)
    {
        int shown = Math.Min(currValue, maxValue);
        Utils.SetLabel(lb_value, ValueText(shown, maxValue));
        if (slider_value.IsAlive())
            slider_value.Value = maxValue > 0 ? Math.Min((float)shown / maxValue, 1) : 0;
        oldValue = shown;
    }

    /// <summary>Shows the value now; the turns begin again.</summary>
    public void resetValue()
    {
        beginShowValueTime = Clock.RealTime;
        showValueRemainTime = false;
        SetAlphas(value: 1, time: 0);
    }

    /// <summary>"04:59", with hours from one hour on.</summary>
    public static string FormatTime(int seconds) => seconds >= Utils.secondsPerHour
        ? Utils.FormatDowncountByHour(seconds)
        : FormattableString.Invariant($"{seconds / 60:00}:{seconds % 60:00}");

    public string ComputeTimeString(int t)
    {
        var data = GDSProxy.Instance;
        return data.IsVipImproveRecoveryEnabled(Player)
            ? data.GetVipImproveRecoveryEnabledString() + FormatTime(t) + MarkEnd
            : FormatTime(t);
    }

    protected override void Frame()
    {
        bool recovers = recoverValueSpeed > 0;
        if (countdown_value_obj.IsAlive())
            countdown_value_obj.Active = recovers;
        if (!recovers)
            return;
        TakeTurns();
        int gained = CountGained(out int left);
        if (left != valueShow_)
        {
            valueShow_ = left;
            Utils.SetLabel(countdown_value, ComputeTimeString(left));
        }

        if (curInitValue + gained >= maxInitValue)
            SetAlphas(value: 1, time: 0);
        else if (!changeTimeAlpha)
            SetAlphas(value: 1, time: 1);
        else
            ShowTurn();
    }

    private void TakeTurns()
    {
        if (curInitValue >= maxInitValue || Clock.RealTime - beginShowValueTime < TurnSeconds)
            return;
        if (showValueRemainTime)
        {
            resetValue();
            return;
        }

        beginShowValueTime = Clock.RealTime;
        showValueRemainTime = true;
    }

    private void ShowTurn()
    {
        // The new point is worth seeing.
        if (showValueRemainTime && valueShow_ < 1)
            resetValue();
        SetAlphas(value: showValueRemainTime ? 0 : 1, time: showValueRemainTime ? 1 : 0);
    }

    /// <summary>How many points came since the start, and the whole seconds until the next one.</summary>
    private int CountGained(out int left)
    {
        float elapsed = Clock.RealTime - updateTime;
        float untilNext = valueTime_ - elapsed % recoverValueSpeed;
        int gained = (int)elapsed / recoverValueSpeed;
        if (untilNext <= 0)
        {
            gained++;
            untilNext += recoverValueSpeed;
        }

        left = (int)untilNext;
        int points = Math.Min(curInitValue + gained, maxInitValue);
        if (gained > 0 && curInitValue < maxInitValue && points != oldValue)
            SetCurValue(points, maxInitValue);
        return gained;
    }

    private string ValueText(int shown, int maxValue)
    {
        var data = GDSProxy.Instance;
        if (data.IsVipRaiseTotalEnabled(Player))
            return FormattableString.Invariant($"{shown}/{data.GetVipRaiseTotalEnabledString()}{maxValue}{MarkEnd}");
        string text = FormattableString.Invariant($"{shown}/{maxValue}");
        return shown == 0 && changeLabelColor ? Red + text + MarkEnd : text;
    }

    private void SetAlphas(float value, float time)
    {
        if (lb_value.IsAlive())
            lb_value.Alpha = value;
        if (countdown_value.IsAlive())
            countdown_value.Alpha = time;
    }
}
