using SkiaSharp;

namespace Engine.Content;

/// <summary>
/// Pictures that other threads load and paint before they are drawn. Whoever draws one that isn't ready waits for it, so a
/// drawing is always complete.
/// </summary>
internal static class PictureWork
{
    private static readonly Dictionary<(Texture Texture, CopyKey Key), Task<SKImage?>> Jobs = [];

    public static void Begin(Texture texture, in CopyKey key, Func<SKImage?> make)
    {
        if (!Jobs.ContainsKey((texture, key)))
            Jobs.Add((texture, key), Task.Run(() => make() is { } image ? Opacity.Mark(image) : null));
    }

    /// <summary>The picture, if somebody has begun with it.</summary>
    public static SKImage? Finish(Texture texture, in CopyKey key) =>
        Jobs.Count > 0 && Jobs.Remove((texture, key), out var job) ? job.GetAwaiter().GetResult() : null;

    /// <summary>Gives the other threads some time. True when nothing is left to do.</summary>
    public static bool Wait(TimeSpan patience)
    {
        if (Jobs.Count == 0)
            return true;
        // A delay would end late: while all threads are painting, none is left to tell of it.
        Task.WaitAny([Task.WhenAll(Jobs.Values)], patience);
        foreach (var ((texture, key), job) in Jobs)
        {
            if (!job.IsCompleted)
                continue;
            Jobs.Remove((texture, key));
            // What failed is tried again, and reported, by whoever draws it.
            if (job.IsCompletedSuccessfully)
                texture.Keep(key, job.Result);
        }

        return Jobs.Count == 0;
    }
}
