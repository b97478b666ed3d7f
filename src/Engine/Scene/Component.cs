using System.Collections;
using System.Numerics;

namespace Engine.Scene;

/// <summary>
/// What a view object can do. Its public fields are set by the view file; hooks run in this order:
/// <see cref="Created"/>, <see cref="Enabled"/>, <see cref="FirstShown"/>, <see cref="FirstFrame"/>, then
/// <see cref="Frame"/>, <see cref="LateFrame"/> and <see cref="FixedStep"/> while shown, <see cref="Disabled"/>,
/// <see cref="Destroyed"/>. Each runs as one pass over the whole tree, children first.
/// </summary>
public abstract partial class Component
{
    private bool isOn = true;

    /// <summary>The view object that this component belongs to.</summary>
    [NotCopied]
    public ViewObject Object { get; internal set; } = null!;

    /// <summary>Off stops frame steps, drawing and pointer events, not direct calls or routines.</summary>
    [NotCopied]
    public bool On
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            if (wasCreated && !IsGone)
                Life.Refresh(this);
        }
    }

    /// <summary>On, and its object is shown.</summary>
    public bool IsRunning => isRunning;

    /// <summary>Once, before the call that made the object returns, for hidden objects too. All fields and children are
    /// in place, but no model, text or parent may exist yet: look those up at first use.</summary>
    protected internal virtual void Created() { }

    /// <summary>Each time the object appears, inside the call that shows it.</summary>
    protected internal virtual void Enabled() { }

    /// <summary>Once, inside the call that shows the object for the first time, after all of <see cref="Enabled"/>.</summary>
    protected internal virtual void FirstShown() { }

    /// <summary>Once, before the first frame step: for work that reads what the creator set after making the object.</summary>
    protected internal virtual void FirstFrame() { }

    protected internal virtual void Frame() { }

    /// <summary>After all frame steps, routines and tweens.</summary>
    protected internal virtual void LateFrame() { }

    /// <summary>Every <see cref="Clock.FixedStep"/> seconds of game time.</summary>
    protected internal virtual void FixedStep() { }

    /// <summary>Each time the object disappears, inside the call that hides it; only after an <see cref="Enabled"/>.
    /// Its routines have been stopped by then: what they left half done is put right here.</summary>
    protected internal virtual void Disabled() { }

    protected internal virtual void Destroyed() { }

    /// <summary>The engine's own part of appearing, before <see cref="Enabled"/>.</summary>
    internal virtual void Entering() { }

    /// <summary>The engine's own part of disappearing, after <see cref="Disabled"/>.</summary>
    internal virtual void Leaving() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    public T Add<T>() where T : Component, new() => Object.Add<T>();

    public T? GetInParents<T>() where T : class => Object.GetInParents<T>();

    public T? GetInChildren<T>(bool hiddenToo = false) where T : class => Object.GetInChildren<T>(hiddenToo);

    /// <summary>Shows or hides the object.</summary>
    public void SetActive(bool active) => Object.Active = active;

    /// <summary>Starts a routine that ends with this object's being hidden or destroyed. Its first step runs now.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    /// <summary>Starts the routine that the method of this name makes, with one argument or none.</summary>
    public Routine? StartRoutine(string method, object? argument = null) =>
        Kind.FindMethod(method)?.Call(this, argument) is IEnumerator steps ? Routines.Start(this, steps) : null;

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>
    /// Shows a value as long as this component is shown: at the end of its first frame, and of each frame in which the value has changed,
    /// when all answers, steps and routines are through. A hidden component looks again when it returns. It is read every frame, so the
    /// function may not allocate.
    /// </summary>
    /// <param name="isHeldBack">While it is true, what has been shown stays.</param>
    public void Follow<T>(Func<T> value, Action<T> show, Func<bool>? isHeldBack = null)
    {
        (followed ??= []).Add(new Followed<T>(value, show, isHeldBack).Look);
        if (isRunning)
            Steps.AddFollower(this);
    }

    /// <summary>Calls later, also while the object is hidden; ends with the object. <paramref name="every"/> above 0 repeats.</summary>
    public void CallLater(Action action, float after, float every = 0f) => DelayedCalls.Add(this, action, null, after, every);

    /// <summary>The same for a method by its name; a missing method does nothing.</summary>
    public void CallLater(string method, float after, float every = 0f) => DelayedCalls.Add(this, null, method, after, every);

    /// <summary>Whether this call is still to come, once or again.</summary>
    public bool HasCall(Action action) => DelayedCalls.Has(this, action);

    public void CancelCalls() => DelayedCalls.Cancel(this, null, null);

    public void CancelCall(Action action) => DelayedCalls.Cancel(this, action, null);

    public void CancelCall(string method) => DelayedCalls.Cancel(this, null, method);

    public override string ToString() => $"{GetType().Name} on {Object?.Path}";

    // Short ways to the object's place, since components are what the game's code holds.

    [NotCopied]
    public Vector3 LocalPosition { get => Object.LocalPosition; set => Object.LocalPosition = value; }

    [NotCopied]
    public Vector3 LocalScale { get => Object.LocalScale; set => Object.LocalScale = value; }

    [NotCopied]
    public Vector3 LocalAngles { get => Object.LocalAngles; set => Object.LocalAngles = value; }

    [NotCopied]
    public Vector3 Position { get => Object.Position; set => Object.Position = value; }
}
