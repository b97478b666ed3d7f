using System.Runtime.InteropServices;

namespace Engine.Tweens;

/// <summary>All that moves now. What rests costs nothing here. Motions may come and go while they are stepped.</summary>
internal static class Motions
{
    private static readonly List<IMotion?> running = [];

    /// <summary>In the order in which they were added, with gaps.</summary>
    public static ReadOnlySpan<IMotion?> Running => CollectionsMarshal.AsSpan(running);

    public static void Add(IMotion motion)
    {
        if (motion.IsListed)
            return;
        motion.IsListed = true;
        running.Add(motion);
    }

    public static void Step(float seconds)
    {
        int end = running.Count;
        for (int i = 0; i < end; i++)
        {
            IMotion motion = running[i]!;
            if (TryStep(motion, seconds))
                continue;
            motion.IsListed = false;
            running[i] = null;
        }

        running.RemoveAll(static motion => motion == null);
    }

    public static void Reset()
    {
        foreach (IMotion? motion in running)
            motion!.IsListed = false;
        running.Clear();
    }

    private static bool TryStep(IMotion motion, float seconds)
    {
        try
        {
            return motion.Step(seconds);
        }
        catch (Exception exception)
        {
            motion.Stop();
            Log.Exception(exception, $"A step of {motion}");
            return false;
        }
    }
}
