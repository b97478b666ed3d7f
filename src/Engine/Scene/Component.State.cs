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

    protected Component()
    {
        Kind = ComponentKind.Of(GetType());
        hadFirstFrame = !Kind.HasFirstFrame;
    }

    internal bool IsGone { get; set; }

    internal bool ShouldRun => isOn && !IsGone && wasCreated && Object.Shown;
}
