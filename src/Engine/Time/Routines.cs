using System.Collections;

namespace Engine.Time;

/// <summary>
/// Runs C# iterators beside the frames. They may yield: null (the next frame), <see cref="Wait"/>s, an
/// <see cref="IOperation"/>, another iterator or a <see cref="Routine"/>.
/// </summary>
internal static class Routines
{
    private static readonly List<Routine> running = [];
    private static readonly List<Routine> atEndOfFrame = [];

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
            running.Add(routine);
        return routine;
    }

    public static void StopAll(Component host)
    {
        for (int i = 0; i < running.Count; i++)
        {
            if (running[i].Host == host)
                running[i].Stop();
        }
    }

    public static void Step()
    {
        int end = running.Count;
        for (int i = 0; i < end; i++)
        {
            Routine routine = running[i];
            if (!routine.IsDone && !routine.WaitsForEndOfFrame && routine.SteppedIn != Clock.FrameCount)
                routine.Step();
        }

        running.RemoveAll(static r => r.IsDone);
    }

    public static void StepEndOfFrame()
    {
        foreach (Routine routine in running)
        {
            if (routine.WaitsForEndOfFrame)
                atEndOfFrame.Add(routine);
        }

        foreach (Routine routine in atEndOfFrame)
        {
            if (!routine.IsDone)
                routine.Step();
        }

        atEndOfFrame.Clear();
    }

    public static void Reset() => running.Clear();
}
