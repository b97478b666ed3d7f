namespace Game.Ui.Countdowns;

/// <summary>Counts a time down without showing it: tells the whole seconds left about once a second, at last 0.</summary>
public sealed class DownCounting : Component
{
    private int mCountdown;

    // Not their sum, of which rounding may leave a second less at the very start.
    private float start;
    private int seconds;

    private float mDelta;

    /// <summary>The same as <see cref="updateHandler"/>, but a handler added twice is called twice.</summary>
    public event EventHandler<SimpleEventArgs>? _updateHandler;

    /// <summary>A second has passed; the arguments carry the seconds left.</summary>
    public event EventHandler<SimpleEventArgs>? updateHandler
    {
        add
        {
            _updateHandler -= value;
            _updateHandler += value;
        }
        remove => _updateHandler -= value;
    }

    /// <summary>The whole seconds left. Setting them starts anew, with at least one beat in the next frame.</summary>
    [SetByCode, NotCopied]
    public int timeSecs
    {
        get => Math.Max(0, (int)(seconds - (double)(Clock.RealTime - start)));
        set
        {
            mCountdown = Math.Max(value, 1);
            (start, seconds) = (Clock.RealTime, Math.Max(value, 0));
            mDelta = 1;
        }
    }

    /// <summary>"1:01:01" without the days.</summary>
    public string GetFormatTimer() => Utils.ts2HMS(timeSecs);

    /// <summary>"1 day 01:01:01" in the player's language.</summary>
    public string GetFormatTimerWithDay() => Utils.FormatDowncount(timeSecs, true);

    protected override void Frame()
    {
        if (mCountdown < 1)
            return;
        mDelta += Clock.FrameTime;
        if (mDelta < 1)
            return;
        mCountdown = timeSecs;
        mDelta = 0;
        _updateHandler?.Invoke(this, new SimpleEventArgs(mCountdown));
    }
}
