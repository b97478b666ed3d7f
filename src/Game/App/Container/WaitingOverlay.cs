namespace Game.App.Container;

/// <summary>Lies over all else while the player waits. Most answers come so soon that nothing of it is seen; later it fades in.</summary>
public sealed class WaitingOverlay : Component
{
    private const float SecondsUnseen = 0.3f;
    private const float FadeSeconds = 0.2f;

    /// <summary>Waits that follow each other this closely are one, such as those of an action that needs two requests.</summary>
    private const float LongestGap = 0.1f;

    /// <summary>Just behind questions, for one may come with the answer.</summary>
    private const float DepthInGap = -530;

    /// <summary>The dark and the turning sign. They stay until it is clear that no other wait follows, or they would blink.</summary>
    public ViewObject look = null!;

    public Sprite dark = null!;

    private float darkest;
    private float depth;
    private float seconds;

    protected override void Created() => (darkest, depth) = (dark.Alpha, look.LocalPosition.Z);

    protected override void Enabled()
    {
        CancelCall(Forget);
        look.LocalPosition = look.LocalPosition with { Z = depth };
    }

    protected override void Disabled()
    {
        CallLater(Forget, LongestGap);
        look.LocalPosition = look.LocalPosition with { Z = DepthInGap };
    }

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

    private void Forget()
    {
        seconds = 0;
        look.Active = false;
    }
}
