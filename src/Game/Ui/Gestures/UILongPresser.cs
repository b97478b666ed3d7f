namespace Game.Ui.Gestures;

/// <summary>Repeats while a button is held: a numbered beat at the press, then one each period until the release.</summary>
public sealed class UILongPresser : Component
{
    /// <summary>Seconds from beat to beat.</summary>
    public float CheckDuration = 0.1f;

    /// <summary>
    /// Seconds from the press to the first repeat, if that is to be longer than the next ones, so that a slow click still counts once.
    /// </summary>
    public float FirstPause;

    private float mDelta;
    private int nCount;
    private bool isTouchOver = true;

    /// <summary>A beat, with its number from 0.</summary>
    public event EventHandler<SimpleEventArgs>? updateHandler;

    public event EventHandler? OnReleaseHandler;

    public event EventHandler? OnPressHandler;

    protected override void Frame()
    {
        if (isTouchOver)
            return;
        mDelta += Clock.FrameTime;
        if (mDelta <= CheckDuration)
            return;
        mDelta -= CheckDuration;
        nCount++;
        Beat();
    }

    private void OnPress(bool pressed)
    {
        if (pressed)
        {
            isTouchOver = false;
            // The frame of the press was over before the finger came.
            mDelta = Math.Min(0, CheckDuration - FirstPause) - Clock.FrameTime;
            nCount = 0;
            Beat();
            OnPressHandler?.Invoke(this, EventArgs.Empty);
            return;
        }

        if (!isTouchOver)
            OnReleaseHandler?.Invoke(this, EventArgs.Empty);
        isTouchOver = true;
    }

    private void Beat() => updateHandler?.Invoke(this, new SimpleEventArgs(nCount));
}
