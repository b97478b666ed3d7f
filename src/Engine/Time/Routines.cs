using System.Collections;

namespace Engine.Time;

/// <summary>
/// Runs C# iterators beside the frames. They may yield: null (the next frame), <see cref="Wait"/>s, an
/// <see cref="IOperation"/>, another iterator or a <see cref="Routine"/>.
/// </summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];
    private static readonly List<Routine> AtEndOfFrame = [];

    public static Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        // Nobody could see what a hidden host's routine does, and nobody would end it.
        if (!host.IsAlive() || !host.Object.Shown)
        {
            routine.Stop();
            return routine;
        }

        routine.Step();
        if (!routine.IsDone)
            Running.Add(routine);
        return routine;
    }

    public static void StopAll(Component host)
    {
        for (int i = 0; i < Running.Count; i++)
        {
            if (Running[i].Host == host)
                Running[i].Stop();
        }
    }

    public static void Step()
    {
        int end = Running.Count;
        for (int i = 0; i < end; i++)
        {
            var routine = Running[i];
            if (!routine.IsDone && !routine.WaitsForEndOfFrame && routine.SteppedIn != Clock.FrameCount)
                routine.Step();
        }

        Running.RemoveAll(static r => r.IsDone);
    }

    public static void StepEndOfFrame()
    {
        foreach (var routine in Running)
        {
            if (routine.WaitsForEndOfFrame)
                AtEndOfFrame.Add(routine);
        }

        foreach (var routine in AtEndOfFrame)
        {
            if (!routine.IsDone)
                routine.Step();
        }

        AtEndOfFrame.Clear();
    }

    public static void Reset() => Running.Clear();
}
