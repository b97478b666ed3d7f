using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Trees, houses, flowers and birds, as small as they look beside giants.</summary>
internal static class Countryside
{
    private static readonly SKColor Needles = SKColor.Parse("2F7A52"), Snow = SKColor.Parse("F4FAFF"), Lamplight = SKColor.Parse("FFD870"),
        Beak = SKColor.Parse("F0862E");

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

    /// <summary>A hill for whoever stands on it, wider than any frame.</summary>
    /// <param name="top">Its highest place, in the middle.</param>
    public static void AddHill(Layers layers, float top, float low, SKColor colour)
    {
        layers.IsLoose = true;
        layers.Add(Curves.Closed(
            new(-130, top + 22), new(-70, top + 8), new(0, top), new(70, top + 8), new(130, top + 22), new(140, low), new(140, low), new(-140, low),
            new(-140, low)), colour);
        layers.IsLoose = false;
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
        AddBlossom(layers, middle, size, colour);
    }

    public static void AddBlossom(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        layers.Add(Blossom(middle, size), colour, 0.8f);
        layers.Add(Curves.Oval(middle, size * 0.66f, size * 0.66f), Lamplight, 0.7f);
    }

    /// <param name="middle">Of its cup.</param>
    public static void AddTulip(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Curves.Closed(At(0, -1.7f), At(0, -1.7f), At(0.8f, -0.8f), At(0.7f, 0.8f), At(-0.7f, 0.8f), At(-0.8f, -0.8f)),
            colour.Mix(Dusk, 0.2f), 0.8f);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(
                At(side * 1.1f, -1.5f), At(side * 1.1f, -1.5f), At(side * 1.5f, 0.3f), At(side * 0.7f, 1.3f), At(-side * 0.3f, 1.3f),
                At(side * 0.1f, -0.2f)), colour, 0.8f);
    }

    /// <summary>It looks to the right.</summary>
    public static void AddDuckling(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Curves.Closed(At(-20, -4), At(-20, -4), At(-12, 0), At(0, -4), At(12, -2), At(16, 8), At(6, 14), At(-10, 13)), colour);
        layers.Add(Curves.Oval(At(9, -11), 8.4f * size, 8 * size), colour);
        layers.Add(Curves.Closed(At(15, -13), At(24, -11), At(24, -8), At(15, -7)), Beak, 0.8f);
        layers.Add(Curves.Oval(At(11, -13), 1.5f * size, 1.8f * size), Ink, 0);
        layers.Add(Curves.Closed(At(-12, 2), At(-2, 0), At(6, 4), At(-2, 10), At(-10, 8)), colour.Mix(Dusk, 0.12f), 0.8f);
    }

    /// <summary>A young dragon on its way to the right, on the tips of its toes, with all that it has.</summary>
    public static void AddDragonet(Layers layers, SKPoint foot, float size, SKColor scales)
    {
        using var moved = layers.Move(foot, size: size);
        var dark = scales.Mix(Dusk, 0.25f);
        layers.Add(Limb.Along((new(22, -13), 1.5f), (new(-21, -50), 1.5f)), Wood, 0.8f);
        foreach (float side in Halves.Sides)
            layers.Add(Polygon.Of([new(-20, -45), new(-20 + side * 8 - 2, -54), new(-20 + side * 9, -46)]), Linen, 0.8f);
        layers.Add(Curves.Closed(new(-20, -47), new(-12, -40), new(-12, -31), new(-21, -28), new(-30, -32), new(-28, -41)), Linen, 0.9f);
        layers.Trim(Curves.Open(new(-30, -36), new(-20, -34), new(-10, -37)), 2.4f, SKColor.Parse("3F78C4"));
        layers.Add(Tail.Along((new(-6, -10), 7), (new(-18, -6), 5), (new(-28, -10), 3), (new(-33, -20), 0.8f)), scales);
        layers.Add(Limb.Along((new(6, -10), 4.6f), (new(11, -2), 3.4f), (new(16, -1), 2.6f)), dark, 0.9f);
        layers.Add(Curves.Closed(new(-11, -18), new(-2, -28), new(9, -26), new(12, -12), new(6, -4), new(-8, -4)), scales);
        layers.Tint(Curves.Closed(new(4, -28), new(16, -26), new(16, -4), new(4, -4), new(7, -14)), Linen);
        layers.Add(Limb.Along((new(6, -15), 2.6f), (new(16, -18), 2.4f)), scales, 0.9f);
        layers.Add(Limb.Along((new(-6, -9), 5), (new(-5, -2), 3.6f), (new(0, -1), 2.8f)), scales, 0.9f);
        layers.Add(Polygon.Of([new(-2, -20), new(-8, -36), new(-13, -30), new(-18, -30), new(-17, -24), new(-20, -19), new(-12, -18)]), dark, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[4, 11])
            layers.Add(Polygon.Of([new(x - 3, -44), new(x - 3, -55), new(x + 3, -45)]), Horn, 0.8f);
        layers.Add(Curves.Closed(
            new(-2, -40), new(2, -49), new(13, -50), new(19, -41), new(29, -38), new(29, -29), new(18, -26), new(4, -26)), scales);
        layers.Add(Curves.Oval(11, -41, 4.6f, 5.2f), SKColors.White, 0.8f);
        // It looks back.
        layers.Tint(Curves.Oval(9, -42, 2.4f, 3), Ink);
        layers.Tint(Curves.Oval(8.4f, -43.4f, 0.8f, 0.9f), SKColors.White);
        layers.Pen((new(25, -31), new(18, -28), new(13, -32), 1.6f));
    }

    /// <summary>It looks to the left, and would rather be elsewhere.</summary>
    public static void AddSheep(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        var face = SKColor.Parse("4A3E52");
        foreach (float x in (ReadOnlySpan<float>)[-8, -3, 7, 12])
            layers.Add(Limb.Along((At(x, 8), 1.9f * size), (At(x, 0), 1.7f * size)), face, 0.8f);
        using (var wool = new SKPathBuilder())
        {
            foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[
                (-8, 12, 7), (2, 10, 7), (12, 12, 7), (16, 18, 6), (-9, 20, 7), (2, 23, 8), (11, 21, 7), (2, 16, 10),
            ])
                wool.AddCircle(At(x, 0).X, At(0, y).Y, radius * size);
            layers.Add(wool.Detach(), Linen.Mix(SKColors.White, 0.5f));
        }

        layers.Add(Curves.Closed(At(-9, 28), At(-2, 28), At(0, 23), At(-5, 22)), face, 0.8f);
        layers.Add(Curves.Closed(At(-9, 30), At(-20, 29), At(-25, 20), At(-21, 14), At(-13, 16), At(-8, 23)), face, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-19.4f, -13.4f])
        {
            layers.Tint(Curves.Oval(At(x, 24), 2.2f * size, 2.5f * size), SKColors.White);
            layers.Tint(Curves.Oval(At(x, 23.4f), 0.9f * size, 1.1f * size), Ink);
        }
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
        layers.Add(Curves.Oval(At(-4.6f, -9), 1.5f * size, 1.7f * size), Ink, 0);
    }

    private static SKPath Blossom(SKPoint middle, float size)
    {
        using var petals = new SKPathBuilder();
        petals.AddCircle(middle.X, middle.Y, size * 0.6f);
        for (int i = 0; i < 6; i++)
        {
            var at = Limb.From(middle, i * 60, size);
            petals.AddCircle(at.X, at.Y, size * 0.7f);
        }

        return petals.Detach();
    }
}
