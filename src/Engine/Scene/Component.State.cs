namespace Engine.Scene;

public abstract partial class Component
{
    internal readonly ComponentKind Kind;

    internal bool wasCreated;
    internal bool wasShown;
    internal bool isRunning;

    // Steps wait for it; true from the start where there is none.
    internal bool hadFirstFrame;

    // Places in the lists of steps, -1 when absent.
    internal int frameSlot = -1;
    internal int lateSlot = -1;
    internal int fixedSlot = -1;
    internal int followSlot = -1;

    // One for each value that it follows.
    internal List<Action<Component>>? followed;

    protected Component()
    {
        Kind = ComponentKind.Of(GetType());
        hadFirstFrame = !Kind.HasFirstFrame;
    }

    internal bool IsGone { get; set; }

    internal void ShowFollowed()
    {
        for (int i = 0; i < followed!.Count; i++)
            Life.Call(this, followed[i], nameof(Follow));
    }

    internal bool ShouldRun => isOn && !IsGone && wasCreated && Object.Shown;
}
