using System.Runtime.InteropServices;

namespace Engine.Tweens;

/// <summary>All that moves now. What rests costs nothing here. Motions may come and go while they are stepped.</summary>
internal static class Motions
{
    private static readonly List<IMotion?> Listed = [];

    /// <summary>In the order in which they were added, with gaps.</summary>
    public static ReadOnlySpan<IMotion?> Running => CollectionsMarshal.AsSpan(Listed);

    public static void Add(IMotion motion)
    {
        if (motion.IsListed)
            return;
        motion.IsListed = true;
        Listed.Add(motion);
    }

    public static void Step(float seconds)
    {
        int end = Listed.Count;
        for (int i = 0; i < end; i++)
        {
            var motion = Listed[i]!;
            if (TryStep(motion, seconds))
                continue;
            motion.IsListed = false;
            Listed[i] = null;
        }

        Listed.RemoveAll(static motion => motion == null);
    }

    public static void Reset()
    {
        foreach (var motion in Listed)
            motion!.IsListed = false;
        Listed.Clear();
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
