using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Armour for those who go to the cooper with it.</summary>
internal static class Cooperage
{
    /// <summary>Upside down, with its handle below the chin.</summary>
    /// <param name="back">How far the hair stands out behind.</param>
    public static void AddBucket(Layers layers, Head head, float back)
    {
        SKPoint[] handle = [new(-27, -12), new(-21, 16), head.On(0, 34), new(24, 14), new(28, -12)];
        layers.Add(Tail.Along([.. handle.Select(at => (at, 1.2f))]), Iron, 0.8f);
        layers.Add(Polygon.Of(
        [
            new(-30 - back, -12), new(-23 - back, -56), new(22, -56), new(30, -12), head.On(12, -13), head.On(0, -12), head.On(-12, -13),
        ]), Wood.Mix(Straw, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-15, -5, 5, 15])
            layers.Cut(Curves.Open(new(x * 0.9f - back * 0.4f, -56), new(x * 1.2f - back * 0.4f, -12)), 1);
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[(-48, 25), (-20, 30)])
            layers.Trim(Curves.Open(new(-half - back, y), new(0, y + 3), new(half, y)), 5, Iron);
        layers.Add(Curves.Oval(-1 - back * 0.5f, -56, 23 + back * 0.5f, 4), Wood.Mix(Linen, 0.4f), 0.9f);
    }

    /// <summary>On a string. It was a bargain.</summary>
    public static void AddPrice(Layers layers, SKPoint top)
    {
        using var moved = layers.Move(top, 10);
        layers.Add(Limb.Along((new(0, -4), 0.8f), (new(0, 8), 0.8f)), Linen, 0.6f);
        layers.Add(Polygon.Of([new(0, 4), new(11, 11), new(11, 34), new(-11, 34), new(-11, 11)]), SKColor.Parse("F6E6B8"));
        layers.Tint(Curves.Oval(0, 10, 1.8f, 1.8f), Dusk);
        layers.Add(Curves.Oval(0, 22, 6.4f, 6.4f), Gold, 0.8f);
        layers.Cut(Curves.Open(new(-10, 31), new(10, 13)), 2.2f, Red);
    }
}
