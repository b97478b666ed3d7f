namespace Engine.Time;

/// <summary>What a routine can wait for, besides null for the next frame.</summary>
public abstract class Wait
{
    /// <summary>Until the frame was drawn.</summary>
    public static readonly Wait EndOfFrame = new FrameEnd();

    /// <summary>Some seconds of game time, tested once a frame.</summary>
    public static Wait Seconds(float seconds) => new Pause(Clock.GameTime + seconds);

    /// <summary>Until the condition holds, asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new Condition(condition);

    internal abstract bool IsOver { get; }

    internal sealed class FrameEnd : Wait
    {
        internal override bool IsOver => true;
    }

    private sealed class Pause(double end) : Wait
    {
        internal override bool IsOver => Clock.GameTime >= end;
    }

    private sealed class Condition(Func<bool> condition) : Wait
    {
        internal override bool IsOver => condition();
    }
}
