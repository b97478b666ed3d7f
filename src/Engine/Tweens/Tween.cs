namespace Engine.Tweens;

/// <summary>
/// A value on its way to another one. It starts by itself, goes on while its target is hidden and ends quietly when that
/// is destroyed. A new tween of the same property of the same target replaces it. Routines can wait for its end.
/// </summary>
public abstract partial class Tween : IOperation, IMotion
{
    /// <summary>Sums of frame times may miss a round time by this much.</summary>
    internal const float Tolerance = 0.0001f;

    private static readonly List<Tween> Newcomers = [];

    private Action? done;
    private Ease ease = Tweens.Ease.OutQuad;
    private double delay;
    private int passes = 1;
    private bool turnsBack;

    private ViewObject? thing;
    private Component? component;
    private object? property;

    private TweenSequence? owner;
    private double time;
    private double pass;
    private bool hasClaimed;
    private bool hasBegun;
    private bool isOver;
    private bool isStopped;

    private protected Tween()
    {
        Newcomers.Add(this);
        Motions.Add(this);
    }

    public bool IsPlaying => !isOver && !isStopped;

    /// <summary>It came to its end or was stopped.</summary>
    public bool IsDone => !IsPlaying;

    /// <summary>How much of the present pass's time is over, 0 to 1.</summary>
    public float Progress { get; private set; }

    bool IMotion.IsListed { get; set; }

    /// <summary>The time of one pass.</summary>
    internal abstract double Seconds { get; }

    /// <summary>The time until its end; an endless tween counts one pass.</summary>
    internal double FullTime => delay + Seconds * Math.Abs(passes);

    /// <summary>Stops all tweens of an object, and of all objects below it if asked; their completions never run.</summary>
    public static void StopAll(ViewObject target, bool below = false)
    {
        foreach (var motion in Motions.Running)
        {
            if (motion is Tween { owner: null } tween && tween.Moves(target, below))
                tween.Stop();
        }
    }

    public Tween Ease(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>Waits first; what the target does until then goes on.</summary>
    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>How often the way is run, -1 for ever. With ping-pong each way back counts: 2 is once there and back.</summary>
    public Tween Loops(int count = -1, bool pingPong = false)
    {
        passes = count;
        turnsBack = pingPong;
        return this;
    }

    /// <summary>
    /// Binds the tween to an object: it ends with it and is found by <see cref="StopAll"/>. With the name of a property
    /// it replaces older tweens of that name. Tweens whose setter is a method of a component are bound to it already.
    /// </summary>
    public Tween Of(ViewObject target, string? property = null)
    {
        SetTarget(target, property ?? this.property);
        return this;
    }

    /// <summary>At the end; not when the tween is stopped or replaced or loses its target.</summary>
    public Tween OnDone(Action action)
    {
        done += action;
        return this;
    }

    /// <summary>Leaves the value where it is; the completion never runs.</summary>
    public void Stop()
    {
        if (!IsPlaying)
            return;
        isStopped = true;
        if (hasBegun)
            Interrupted();
    }

    /// <summary>Goes to the end at once and completes.</summary>
    public void Finish()
    {
        passes = Math.Abs(passes);
        if (IsPlaying)
            MoveTo(FullTime);
    }

    /// <summary>Puts the start value back and stops.</summary>
    public void Rewind()
    {
        if (hasBegun)
            Apply(0);
        isStopped = true;
    }

    public override string ToString() => $"{GetType().Name} of {thing?.Path ?? "a value"}";

    internal static void StepAll(float seconds) => Motions.Step(seconds);

    internal static void Reset()
    {
        Newcomers.Clear();
        Motions.Reset();
    }

    internal void JoinTo(TweenSequence sequence) => owner = sequence;

    bool IMotion.Step(float seconds)
    {
        // Before a tween that a newer one has replaced can come to its end.
        foreach (var newcomer in Newcomers)
        {
            if (newcomer is { owner: null, delay: 0 })
                newcomer.Claim();
        }

        Newcomers.Clear();
        if (owner != null)
            return false;
        if (IsPlaying)
            MoveTo(time + seconds);
        return IsPlaying;
    }

    /// <summary>Shows the value at a time since the start, the delay included. A sequence may also go back.</summary>
    internal void MoveTo(double to)
    {
        time = to;
        if (isStopped || (to < delay && !hasBegun))
            return;
        if (HasTarget == false)
        {
            isStopped = true;
            return;
        }

        if (!hasBegun)
        {
            Claim();
            hasBegun = true;
            Begin();
        }

        bool wasOver = isOver;
        double lastPass = pass;
        Progress = PartOfPass(Math.Max(to - delay, 0));
        if (pass > lastPass && !turnsBack)
            Apply(1);
        Apply(ease.At(Progress));
        if (isOver && !wasOver)
            Complete();
    }

    private protected void SetTarget(object? target, object? property)
    {
        component = target as Component;
        thing = component?.Object ?? target as ViewObject;
        this.property = property;
    }

    /// <summary>Whether the target lives; none when there is nothing to tell.</summary>
    internal virtual bool? HasTarget => thing == null ? null : thing.IsAlive() && component is null or { IsGone: false };

    /// <summary>Reads the start value.</summary>
    internal abstract void Begin();

    internal abstract void Apply(float factor);

    /// <summary>Stopped between start and end.</summary>
    internal virtual void Interrupted() { }

    internal virtual bool Moves(ViewObject target, bool below) =>
        thing != null && (thing == target || (below && thing.IsUnder(target)));

    /// <summary>Whether it moves the property now, or is still to do so.</summary>
    internal virtual bool Holds(Tween newer, bool waitingToo) =>
        IsPlaying && (hasClaimed || waitingToo) && thing == newer.thing && Equals(property, newer.property);

    // A failure here must not keep the sequence around it from its own end.
    private void Complete()
    {
        try
        {
            done?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The end of {this}");
        }
    }

    // Older tweens of the property give way even if they still wait; newer ones only once they move it.
    private void Claim()
    {
        if (hasClaimed)
            return;
        hasClaimed = true;
        if (property == null)
            return;
        var outermost = this;
        while (outermost.owner != null)
            outermost = outermost.owner;
        bool isOlder = true;
        foreach (var motion in Motions.Running)
        {
            if (motion == outermost)
                isOlder = false;
            else if (motion is Tween { owner: null } other && other.Holds(this, isOlder))
                other.Stop();
        }
    }

    private float PartOfPass(double run)
    {
        double seconds = Seconds;
        isOver = passes >= 0 && run >= seconds * passes - Tolerance;
        if (isOver || seconds <= 0)
            return turnsBack && passes % 2 == 0 ? 0 : 1;
        pass = Math.Floor(run / seconds);
        float part = (float)(run / seconds - pass);
        return turnsBack && pass % 2 == 1 ? 1 - part : part;
    }
}
