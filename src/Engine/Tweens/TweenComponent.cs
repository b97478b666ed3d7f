namespace Engine.Tweens;

public enum TweenStyle { Once, Loop, PingPong }

/// <summary>
/// A change of its object that can be played forward and backward. It rests while its object is hidden or it is switched
/// off, and goes on afterwards; so one that is started on a hidden object plays once that is shown.
/// </summary>
public abstract class TweenComponent : Component, IMotion
{
    public float Duration = 1f;

    /// <summary>Seconds to wait each time it is set going.</summary>
    public float Delay;

    public TweenStyle Style;
    public Ease Ease;

    /// <summary>Values over the way from 0 to 1, in place of the ease.</summary>
    public Curve? Curve;

    /// <summary>Plays from its start each time the object appears or this is switched on, unless it was started before.</summary>
    public bool PlaysOnShow;

    /// <summary>Whose method is called at the end of either direction; by default the nearest component that has it.</summary>
    public Component? Receiver;

    [Calls(nameof(Receiver))] public string FinishedMethod = "";

    private bool isForward;
    private bool wasStartedAtRest;
    private float waited;

    /// <summary>It came to the end of either direction. Loops never do.</summary>
    public event Action<TweenComponent>? Finished;

    /// <summary>Where it stands, from 0 at the start to 1 at the end.</summary>
    public float Progress { get; private set; }

    public bool IsPlaying { get; private set; }

    bool IMotion.IsListed { get; set; }

    /// <summary>From where it stands; at the end already, it finishes in the next step.</summary>
    public void PlayForward() => Play(true);

    /// <summary>From where it stands; at the start already, it finishes in the next step.</summary>
    public void PlayBackward() => Play(false);

    /// <summary>Switches it on, too.</summary>
    public void Play(bool forward)
    {
        isForward = forward;
        if (!IsPlaying)
            waited = 0;
        IsPlaying = true;
        wasStartedAtRest = !IsRunning;
        On = true;
        Motions.Add(this);
    }

    /// <summary>Plays the opposite way to last time; from its start, forward.</summary>
    public void Toggle() => Play(!isForward);

    /// <summary>Leaves it where it stands.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Puts it to its start and holds it there.</summary>
    public void ResetToStart() => Hold(0);

    /// <summary>Puts it to its end and holds it there, without a word.</summary>
    public void JumpToEnd() => Hold(1);

    bool IMotion.Step(float seconds)
    {
        if (!IsPlaying || !IsRunning)
            return false;
        if (waited < Delay)
        {
            waited += seconds;
            if (waited < Delay - Tween.Tolerance)
                return true;
            seconds = Math.Max(waited - Delay, 0);
        }

        Advance(seconds);
        return IsPlaying;
    }

    internal override void Entering()
    {
        if (PlaysOnShow && !(IsPlaying && wasStartedAtRest))
        {
            ResetToStart();
            PlayForward();
        }
        else if (IsPlaying)
        {
            Motions.Add(this);
        }

        wasStartedAtRest = false;
    }

    /// <summary>Shows the change at a part of the way; easing may lead below 0 and above 1.</summary>
    protected abstract void Apply(float factor, bool finished);

    private protected static T Restart<T>(ViewObject target, float seconds) where T : TweenComponent, new()
    {
        var tween = target.GetOrAdd<T>();
        tween.Duration = seconds;
        tween.Delay = 0;
        tween.Style = TweenStyle.Once;
        tween.Ease = Ease.Linear;
        tween.Curve = null;
        tween.Receiver = null;
        tween.FinishedMethod = "";
        tween.Finished = null;
        tween.Stop();
        return tween;
    }

    private void Hold(float progress)
    {
        Stop();
        Progress = progress;
        isForward = progress > 0;
        Show(false);
    }

    private void Advance(float seconds)
    {
        float way = Duration > 0 ? seconds / Duration : 1;
        float progress = isForward ? Progress + way : Progress - way;
        float tolerance = Duration > 0 ? Tween.Tolerance / Duration : 0;
        if (Style == TweenStyle.Once)
        {
            bool isEnd = isForward ? progress >= 1 - tolerance : progress <= tolerance;
            Progress = isEnd ? (isForward ? 1 : 0) : progress;
            Show(isEnd);
            if (isEnd)
                Finish();
            return;
        }

        if (progress is < 0 or > 1)
        {
            if (Style == TweenStyle.PingPong)
            {
                isForward = progress < 0;
                progress = Math.Clamp(isForward ? -progress : 2 - progress, 0, 1);
            }
            else
            {
                progress -= MathF.Floor(progress);
            }
        }

        Progress = progress;
        Show(false);
    }

    private void Show(bool finished) => Apply(Curve?.At(Progress) ?? Ease.At(Progress), finished);

    // The handlers may set it going again.
    private void Finish()
    {
        Stop();
        var finished = Finished;
        NamedMethod.Call(this, Receiver, FinishedMethod, this);
        finished?.Invoke(this);
    }
}
