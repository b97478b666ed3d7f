using System.Collections;

namespace Engine.Time;

/// <summary>A running iterator. It ends without a word when its host is hidden or destroyed.</summary>
public sealed class Routine : IOperation
{
    private readonly Stack<IEnumerator> steps = new();
    private object? awaited;

    internal Routine(Component host, IEnumerator first)
    {
        Host = host;
        steps.Push(first);
    }

    public Component Host { get; }

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1f : 0f;

    internal bool WaitsForEndOfFrame => awaited is Wait.FrameEnd;

    /// <summary>The frame of its last step: "the next frame" is never the same one.</summary>
    internal int SteppedIn { get; private set; }

    public void Stop() => IsDone = true;

    internal void Step()
    {
        SteppedIn = Clock.FrameCount;
        if (!Host.IsAlive() || !Host.Object.Shown)
        {
            IsDone = true;
            return;
        }

        try
        {
            Advance();
        }
        catch (Exception exception)
        {
            IsDone = true;
            Log.Exception(exception, $"A routine of {Host}");
        }
    }

    private void Advance()
    {
        if (!IsOver(awaited))
            return;
        awaited = null;
        while (!IsDone)
        {
            if (!steps.Peek().MoveNext())
            {
                steps.Pop();
                if (steps.Count > 0)
                    continue;
                IsDone = true;
                return;
            }

            awaited = steps.Peek().Current;
            if (awaited is not IEnumerator nested)
                return;
            // A nested routine begins at once, as if its steps stood here.
            awaited = null;
            steps.Push(nested);
        }
    }

    private static bool IsOver(object? awaited) => awaited switch
    {
        Wait wait => wait.IsOver,
        IOperation operation => operation.IsDone,
        _ => true,
    };
}
