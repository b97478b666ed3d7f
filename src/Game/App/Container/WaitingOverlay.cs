namespace Game.App.Container;

/// <summary>Lies over all else while the player waits. Most answers come so soon that nothing of it is seen; later it fades in.</summary>
public sealed class WaitingOverlay : Component
{
    private const float SecondsUnseen = 0.3f;
    private const float FadeSeconds = 0.2f;

    /// <summary>Waits that follow each other so closely are one, as of an action that needs two requests.</summary>
    private const float LongestGap = 0.1f;

    /// <summary>The dark and the turning sign.</summary>
    public ViewObject look = null!;

    public Sprite dark = null!;

    private float darkest;
    private float seconds;
    private float endedAt = float.NegativeInfinity;

    protected override void Created() => darkest = dark.Alpha;

    protected override void Enabled()
    {
        if (Clock.RealTime - endedAt < LongestGap)
            return;
        seconds = 0;
        look.Active = false;
    }

    protected override void Disabled() => endedAt = Clock.RealTime;

    /// <summary>Counts usual frames, for a stall is no reason to darken the screen.</summary>
    protected override void Frame()
    {
        seconds += Clock.NominalFrame;
        if (look.Active || seconds <= SecondsUnseen)
            return;
        look.Active = true;
        dark.Alpha = 0;
        Tween.Fade(dark.Object, darkest, FadeSeconds);
    }
}
