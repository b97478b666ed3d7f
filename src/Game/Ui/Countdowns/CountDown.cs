namespace Game.Ui.Countdowns;

/// <summary>A label that counts a time down and tells when it is up.</summary>
public sealed class CountDown : Component
{
    private const int DaySeconds = Utils.secondsPerDay;

    public TimeFormat timeFormat;

    /// <summary>Where the time stands; by default on its own object.</summary>
    public Label? lab_text;

    /// <summary>Whose method <see cref="fundName"/> is called when the time is up.</summary>
    public ViewObject? eventHandler;

    [Calls(nameof(eventHandler))] public string fundName = "";

    /// <summary>With fewer seconds left the time is coloured; 0 or less for never.</summary>
    public int timeColorLimit = -1;

    /// <summary>The colour mark for that, "[FF7A6B]".</summary>
    public string? colorStr;

    public string? prefix = "";
    public string? suffix = "";

    /// <summary>Key of a text in which {0} stands for the time.</summary>
    public string? localizationKey;

    /// <summary>Off counts the time of the frames, which rests while the counter is hidden.</summary>
    public bool bRealTime = true;

    /// <summary>The label is seen only while the time runs.</summary>
    public bool bEndHide;

    /// <summary>Writes days only when there are any.</summary>
    public bool bAutoChangeFormat;

    /// <summary>The time is up; gets the counter's object.</summary>
    public Action<ViewObject>? OnTimeUp;

    private float countDown = -1;
    private float baseTime;
    private int lastText = -1;

    public enum TimeFormat
    {
        SECOND,
        HOUR_MINUTE_SECOND,
        DAY_HOUR_MINUTE,
        HOUR_Minute,

        /// <summary>"25:01:01".</summary>
        ALL_HOURS,

        /// <summary>"1 day 01:01:01" in the player's language.</summary>
        DAYS_AND_TIME,
    }

    /// <summary>The time set last, or what is left of it when frames are counted. Setting it starts anew; 0 or less is over at once.</summary>
    [SetByCode, NotCopied]
    public float CountDownSecond
    {
        get => countDown;
        set
        {
            countDown = value;
            baseTime = Clock.RealTime;
            lastText = -1;
            On = value > 0;
            EndHide(value > 0);
            if (bAutoChangeFormat)
                ChangeTimeFormat(value);
            if (value <= 0)
                OnTimeUp?.Invoke(Object);
        }
    }

    /// <summary>Starts a time whose end calls the given action, also when it is over already.</summary>
    public CountDown SetCountDown(float second, Action<ViewObject>? TimeUpEvent)
    {
        OnTimeUp = TimeUpEvent;
        CountDownSecond = second;
        return this;
    }

    /// <summary>Starts a time if there is one: 0 or less is no time that runs out, so nothing is called.</summary>
    public void Begin(float second, Action<ViewObject> timeUp) => SetCountDown(second, second > 0 ? timeUp : null);

    public CountDown SetString(string? prefix, string? suffix)
    {
        this.prefix = prefix;
        this.suffix = suffix;
        return this;
    }

    public void EndHide(bool show)
    {
        if (bEndHide && lab_text.IsAlive())
            lab_text.SetActive(show);
    }

    public void ChangeTimeFormat(float time) =>
        timeFormat = time > DaySeconds ? TimeFormat.DAY_HOUR_MINUTE : TimeFormat.HOUR_MINUTE_SECOND;

    protected override void Created()
    {
        lab_text ??= Get<Label>();
        // It runs once there is a time.
        On = countDown > 0;
    }

    protected override void Frame()
    {
        float left = bRealTime ? countDown - (Clock.RealTime - baseTime) : countDown -= Clock.FrameTime;
        if (bRealTime ? left < 0 : left <= 0)
        {
            End();
            return;
        }

        int seconds = (int)left;
        if (seconds != lastText)
            ShowTime(seconds);
        if (bAutoChangeFormat)
            ChangeTimeFormat(seconds);
    }

    private void End()
    {
        On = false;
        // The machine may have slept through the last seconds.
        if (lastText != 0)
            ShowTime(0);
        EndHide(false);
        if (eventHandler.IsAlive() && fundName.Length > 0)
            eventHandler.Send(fundName);
        OnTimeUp?.Invoke(Object);
    }

    private void ShowTime(int seconds)
    {
        lastText = seconds;
        if (!lab_text.IsAlive())
            return;
        string time = Format(seconds);
        if (!string.IsNullOrEmpty(localizationKey))
            time = DataStr.getString(localizationKey, time);
        lab_text.Text = prefix + time + suffix;
    }

    private string Format(int seconds)
    {
        string? color = timeColorLimit > 0 && seconds < timeColorLimit ? colorStr : null;
        return timeFormat switch
        {
            TimeFormat.SECOND => color + Utils.IntToString(seconds),
            TimeFormat.HOUR_MINUTE_SECOND => color + Utils.ts2HMS(seconds),
            TimeFormat.DAY_HOUR_MINUTE => color + Utils.ts2DHM(seconds),
            TimeFormat.HOUR_Minute => Utils.ts2HM(seconds),
            TimeFormat.ALL_HOURS => color + Utils.FormatDowncountByHour(seconds),
            TimeFormat.DAYS_AND_TIME => color + Utils.FormatDowncount(seconds, withSeconds: true),
            _ => "",
        };
    }
}
