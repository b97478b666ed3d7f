using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What is left of a fence after a horse: she wears a part of it, and eats the sign.</summary>
internal static class Trespass
{
    /// <summary>From the neck down to the chest.</summary>
    public static readonly SKPoint[] Chest = [new(-64, 90), new(-68, Low), new(-68, Low), new(46, Low), new(46, Low), new(36, 100), new(24, 76)];

    private const float Low = 170;

    private static readonly SKColor Paint = SKColor.Parse("F2EEF4");

    public static void AddCollar(Layers layers)
    {
        layers.Add(Tail.Along((new(-58, 42), 3.6f), (new(-24, 56), 3.8f), (new(16, 50), 3.6f)), Paint.Mix(Dusk, 0.16f));
        layers.Add(Tail.Along((new(-60, 62), 3.6f), (new(-22, 76), 3.8f), (new(26, 68), 3.6f)), Paint.Mix(Dusk, 0.16f));
        foreach (var (x, y, turn, high) in (ReadOnlySpan<(float, float, float, float)>)[
            (-50, 58, 10, 46), (-31, 66, 5, 48), (-10, 69, -2, 30), (10, 64, -8, 44),
        ])
            AddPicket(layers, new(x, y), turn, high);
    }

    /// <summary>It was about horses.</summary>
    public static void AddSign(Layers layers, SKColor lip)
    {
        layers.Add(Limb.Along((new(27, 14), 2.6f), (new(42, 56), 2.8f)), Wood);
        layers.Add(Curves.Oval(47, 67, 20, 20), Red);
        layers.Add(Curves.Oval(47, 67, 15, 15), Linen.Mix(SKColors.White, 0.5f), 0.8f);
        layers.AddFigure("horse-head", new SKRect(39, 56, 56, 77), 0, Tone.Find("night")!);
        layers.Cut(Curves.Open(new(36.6f, 58), new(57.4f, 76)), 3.4f, Red);
        // The upper lip, over the post.
        layers.Add(Curves.Closed(new(24, 12), new(34, 9), new(41, 16), new(40, 25), new(32, 28), new(25, 24)), lip, 0);
        layers.Cut(Curves.Open(new(20, 24), new(27, 28), new(35, 27.4f), new(40, 24)), 1.2f);
    }

    /// <summary>It ended here.</summary>
    public static void AddFence(Layers layers)
    {
        layers.IsLoose = true;
        foreach (var (left, right, lean) in (ReadOnlySpan<(float, float, float)>)[(-130, -52, 4), (48, 130, -4)])
            foreach (float y in (ReadOnlySpan<float>)[112, 136])
                layers.Add(Limb.Along((new(left, y + lean), 3.8f), (new(right, y - lean), 3.8f)), Paint.Mix(Dusk, 0.16f));
        foreach (var (x, turn) in (ReadOnlySpan<(float, float)>)[(-94, 0), (-76, -2), (-58, -9), (54, 11), (72, 3), (90, 0)])
            AddPicket(layers, new(x, 128), turn, 70);
        layers.IsLoose = false;
    }

    private static void AddPicket(Layers layers, SKPoint middle, float turn, float high)
    {
        using var moved = layers.Move(middle, turn);
        float half = high / 2;
        layers.Add(high > 40
            ? Polygon.Of([new(-5.4f, half), new(-5.4f, -half + 6), new(0, -half), new(5.4f, -half + 6), new(5.4f, half)])
            : Polygon.Of([new(-5.4f, half), new(-5.4f, -half + 4), new(-2, -half + 9), new(0, -half), new(3, -half + 7), new(5.4f, -half + 2),
                new(5.4f, half)]),
            Paint);
        foreach (float y in (ReadOnlySpan<float>)[-0.18f, 0.24f])
            layers.Tint(Curves.Oval(0, y * high, 1.1f, 1.1f), Iron);
    }
}
