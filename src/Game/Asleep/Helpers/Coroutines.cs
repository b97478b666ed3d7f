using System.Collections;

namespace Game.Asleep.Helpers;

/// <summary>Runs routines and timers that belong to no scene.</summary>
public static class Coroutines
{
    private static CoreCoroutines? _this;

    private static CoreCoroutines Runner
    {
        get
        {
            if (_this.IsAlive())
                return _this;
            var home = new ViewObject("COROUTINES", World.Root);
            Scenes.Keep(home);
            return _this = home.Add<CoreCoroutines>();
        }
    }

    public static Routine Run(IEnumerator function) => Runner.StartRoutine(function);

    /// <summary>Calls every so many milliseconds of real time, at most once a frame, until it is cleared.</summary>
    public static object SetInterval(Action cb, int ms)
    {
        var handle = new IntervalHandle();
        Run(Repeat(cb, ms / 1000f, handle));
        return handle;
    }

    public static void ClearInterval(object? handle)
    {
        if (handle is IntervalHandle interval)
            interval.Running = false;
    }

    /// <summary>Calls once after some milliseconds of game time, unless it is cleared before.</summary>
    public static object SetTimeout(Action cb, int ms)
    {
        var handle = new IntervalHandle();
        handle.Coroutine = Run(CallAfter(cb, ms / 1000f, handle));
        return handle;
    }

    public static void ClearTimeout(object? handle) => ClearInterval(handle);

    public static Routine NextFrame(Action cb) => Run(CallAfter(null, cb));

    /// <summary>Calls after this frame was drawn.</summary>
    public static Routine EndOfFrame(Action cb) => Run(CallAfter(Wait.EndOfFrame, cb));

    private static IEnumerator Repeat(Action cb, float seconds, IntervalHandle handle)
    {
        double end = Clock.Source.Seconds + seconds;
        while (true)
        {
            if (Clock.Source.Seconds >= end)
            {
                if (!handle.Running)
                    yield break;
                cb();
                end = Clock.Source.Seconds + seconds;
            }

            yield return null;
        }
    }

    private static IEnumerator CallAfter(Action cb, float seconds, IntervalHandle handle)
    {
        yield return Wait.Seconds(seconds);
        if (handle.Running)
            cb();
    }

    private static IEnumerator CallAfter(Wait? wait, Action cb)
    {
        yield return wait;
        cb();
    }

    public sealed class IntervalHandle
    {
        public bool Running { get; internal set; } = true;

        public Routine? Coroutine { get; internal set; }
    }

    private sealed class CoreCoroutines : Component;
}
