namespace Game.Ui.Gestures;

/// <summary>Repeats while a button is held: a numbered beat at the press, then after a moment one each period until the release.</summary>
public class UILongPresser : Component
{
    /// <summary>How much longer the first period is, so that a click, which takes a hand up to 0.2 s, is one beat.</summary>
    private const float ClickSeconds = 0.25f;

    /// <summary>Seconds from beat to beat.</summary>
    public float CheckDuration = 0.1f;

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
            mDelta = -ClickSeconds;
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
