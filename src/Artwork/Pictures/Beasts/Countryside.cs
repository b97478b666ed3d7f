using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Trees, houses, flowers and birds, as small as they look beside giants.</summary>
internal static class Countryside
{
    private static readonly SKColor Needles = SKColor.Parse("2F7A52"), Snow = SKColor.Parse("F4FAFF"), Lamplight = SKColor.Parse("FFD870");

    public static void AddPine(Layers layers, SKPoint foot, float high, bool isSnowy = false)
    {
        SKPoint At(float x, float y) => new(foot.X + x * high, foot.Y - y * high);
        layers.Add(Polygon.Of([At(-0.06f, 0), At(0.06f, 0), At(0.06f, 0.3f), At(-0.06f, 0.3f)]), Wood, 0.8f);
        foreach (var (low, half) in (ReadOnlySpan<(float, float)>)[(0.18f, 0.34f), (0.42f, 0.27f), (0.66f, 0.19f)])
        {
            layers.Add(Polygon.Of([At(-half, low), At(-half * 0.3f, low - 0.05f), At(half * 0.4f, low - 0.05f), At(half, low), At(0, low + 0.42f)]),
                Needles.Mix(SKColors.White, low * 0.12f), 0.8f);
            if (isSnowy)
                layers.Tint(Polygon.Of([At(-half, low), At(-half * 0.3f, low + 0.1f), At(half * 0.1f, low + 0.04f), At(half * 0.5f, low + 0.12f),
                    At(0, 1.2f)]), Snow);
        }
    }

    /// <summary>Somebody is at home.</summary>
    public static void AddCottage(Layers layers, SKPoint foot, float size = 1, bool isSnowy = false)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        layers.Add(Polygon.Of([At(6, 14), At(10, 14), At(10, 24), At(6, 24)]), SKColor.Parse("A89C98"), 0.8f);
        layers.Add(Polygon.Of([At(-9, -3), At(12, -6), At(12, 10), At(-9, 10)]), Linen);
        layers.Add(Polygon.Of([At(-13, 8), At(-6, 21), At(9, 21), At(16, 8)]), Red);
        if (isSnowy)
            layers.Tint(Curves.Closed(At(-16, 14), At(-8, 11), At(-3, 15), At(4, 11), At(10, 15), At(18, 12), At(12, 24), At(-10, 24)), Snow);
        layers.Add(Polygon.Of([At(-2.4f, 1), At(3.6f, 1), At(3.6f, 7), At(-2.4f, 7)]), Lamplight, 0.8f);
        layers.Cut(Curves.Open(At(0.6f, 1), At(0.6f, 7)), 0.6f);
        layers.AddGlow(At(1, 4), 13 * size, Lamplight.Fade(0.8f));
    }

    public static void AddFlower(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        layers.Cut(Curves.Open(middle, new(middle.X - size * 0.6f, middle.Y + size * 2), new(middle.X, middle.Y + size * 4)), size * 0.4f,
            SKColor.Parse("2E6A34"));
        layers.Add(Blossom(middle, size), colour, 0.8f);
        layers.Add(Curves.Oval(middle.X, middle.Y, size * 0.66f, size * 0.66f), Lamplight, 0.7f);
    }

    /// <summary>It looks to the left.</summary>
    public static void AddBird(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Polygon.Of([At(6, 0), At(20, 5), At(18, 9), At(5, 6)]), colour.Mix(Dusk, 0.3f), 0.8f);
        layers.Add(Curves.Closed(At(-7, -14), At(1, -15), At(6, -7), At(11, 2), At(4, 9), At(-6, 8), At(-10, 0), At(-11, -8)), colour);
        layers.Tint(Curves.Closed(At(-12, -4), At(-4, -2), At(-2, 6), At(-4, 12), At(-14, 10)), Linen);
        layers.Add(Curves.Closed(At(0, -3), At(8, -1), At(13, 6), At(13, 6), At(3, 6)), colour.Mix(Dusk, 0.22f), 0.8f);
        layers.Add(Polygon.Of([At(-9, -10), At(-16, -7), At(-9, -5)]), SKColor.Parse("F2B040"), 0.8f);
        layers.Add(Curves.Oval(At(-4.6f, 0).X, At(0, -9).Y, 1.5f * size, 1.7f * size), Ink, 0);
    }

    private static SKPath Blossom(SKPoint middle, float size)
    {
        using var petals = new SKPathBuilder();
        for (int i = 0; i < 6; i++)
        {
            var at = Limb.From(middle, i * 60, size);
            petals.AddCircle(at.X, at.Y, size * 0.7f);
        }

        return petals.Detach();
    }
}
