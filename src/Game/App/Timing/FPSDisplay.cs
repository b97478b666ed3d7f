using System.Collections;

namespace Game.App.Timing;

/// <summary>
/// The game's timers: single calls after some milliseconds of game time, and delay events after some seconds of real
/// time. In development builds it also shows the frame rate.
/// </summary>
public sealed class FPSDisplay : Component
{
    /// <summary>The icon of this event on the home screen doesn't want to hear of times that are over.</summary>
    private const int EventWithoutPast = 1020;

    private const int FramesPerText = 10;

    /// <summary>The frame rate by which widgets turn durations into frames.</summary>
    public static int currentFps = 30;

    /// <summary>The developers' switch.</summary>
    public static bool showFPSInDebug;

    private static FPSDisplay? _instance;

    private readonly DelayEventSystem delayEventSystem = new();
    private int lastTime;
    private int frameCount;
    private double lastTextTime;
    private Label? overlay;

    public delegate void TimeoutDelegate();

    /// <summary>The scene's timers; a scene that has none gets them here.</summary>
    public static FPSDisplay Instance => _instance.OrNone() ?? new ViewObject(nameof(FPSDisplay), World.Root).Add<FPSDisplay>();

    /// <summary>Calls once, in the first frame after this one in which the time has passed. It can't be taken back.</summary>
    public static void SetTimeout(int timeoutMs, TimeoutDelegate? exec) => Instance.AddAsyncJob(timeoutMs, exec);

    public void AddAsyncJob(int timeoutMs, TimeoutDelegate? exec) => StartRoutine(CallAfter(timeoutMs / 1000f, exec));

    /// <summary>
    /// Calls in some seconds, or at once for 0 or less. The same event added again moves to its new time. True when the
    /// event is new.
    /// </summary>
    public bool SafeAddDelayEventWithOutTimeStamp(int id, int second, DelayCallBackHandler? delayCallBack)
    {
        if (second > 0)
            return delayEventSystem.Add(id, DelayEventSystem.GetCurrentTime(second), delayCallBack);
        if (id != EventWithoutPast)
            delayCallBack?.Invoke();
        return false;
    }

    public void RemoveDelayEvent(int eventId, DelayCallBackHandler? delayCallBack) =>
        delayEventSystem.RemoveEvent(eventId, delayCallBack);

    protected override void Created() => _instance = this;

    protected override void FixedStep()
    {
        if (delayEventSystem.IsNullOrEmpty)
            return;
        int now = DelayEventSystem.GetCurrentTime();
        bool isNewSecond = now - lastTime >= DelayEventSystem.MilliSecondCount;
        lastTime = now;
        if (isNewSecond && delayEventSystem.CheckMinTime(now))
            delayEventSystem.TriggerLostTime(now);
    }

    protected override void Frame()
    {
        if (Versions.isDevelop && showFPSInDebug)
            ShowFrameRate();
        else if (overlay.IsAlive())
            overlay.Object.Destroy();
    }

    private static IEnumerator CallAfter(float seconds, TimeoutDelegate? exec)
    {
        yield return Wait.Seconds(seconds);
        exec?.Invoke();
    }

    private void ShowFrameRate()
    {
        if (++frameCount % FramesPerText != 0)
            return;
        double now = Clock.Source.Seconds;
        double rate = FramesPerText / (now - lastTextTime);
        lastTextTime = now;
        if (!overlay.IsAlive())
            overlay = MakeOverlay();
        if (overlay != null)
            overlay.Text = FormattableString.Invariant($"FPS:{rate:F0} \nMem:{ZPlatform.MemoryUsage() / 1024f / 1024f:0.00}");
    }

    private static Label? MakeOverlay()
    {
        if (MainContainer.instance?.RootPanel is not { } panel)
            return null;
        var label = new ViewObject("FPS", panel.Object) { Layer = panel.Object.Layer }.Add<Label>();
        label.Pivot = Pivot.TopLeft;
        label.LocalPosition = new Vector3(5, -450, -600);
        label.LocalScale = new Vector3(20, 20, 1);
        return label;
    }
}
