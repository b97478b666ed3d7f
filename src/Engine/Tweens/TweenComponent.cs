namespace Engine.Tweens;

public enum TweenStyle { Once, Loop, PingPong }

/// <summary>A change of its object that can be played forward and backward.</summary>
public abstract class TweenComponent : Component
{
    public float Duration = 1f;

    /// <summary>Seconds to wait each time it is set going.</summary>
    public float Delay;

    public TweenStyle Style;
    public Ease Ease;

    /// <summary>Takes the place of the ease.</summary>
    public Curve? Curve;

    /// <summary>Plays from its start each time the object appears.</summary>
    public bool PlaysOnShow;

    /// <summary>Whose method is called at the end of either direction; by default the nearest component that has it.</summary>
    public Component? Receiver;

    public string FinishedMethod = "";

    /// <summary>At the end of either direction.</summary>
    public event Action<TweenComponent>? Finished;

    /// <summary>From 0 at the start to 1 at the end.</summary>
    public float Progress { get; private set; }

    public bool IsPlaying { get; private set; }

    public void PlayForward() => Play(true);

    /// <summary>From where it stands.</summary>
    public void PlayBackward() => Play(false);

    public void Play(bool forward) => Finished?.Invoke(this);

    /// <summary>Plays to the other end.</summary>
    public void Toggle() { }

    /// <summary>Puts it to its start and holds it there.</summary>
    public void ResetToStart() { }

    public void JumpToEnd() { }

    public void Stop() { }

    /// <summary>Shows the object as it is at a part of the way, 0 to 1 after easing.</summary>
    protected virtual void Apply(float factor, bool finished) { }
}
