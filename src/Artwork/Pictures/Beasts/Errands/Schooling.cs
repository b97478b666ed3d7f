using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Those who learn from a candle, and somebody who has lent a book his lunch.</summary>
internal static class Schooling
{
    private static readonly SKColor Felt = SKColor.Parse("3A3468"), Stick = SKColor.Parse("EED2A0"), Spark = SKColor.Parse("FFD050");

    /// <summary>It hovers over the flame of a scholar.</summary>
    public static void AddCap(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-13, 0), At(-13, 0), At(-12, 11), At(0, 14), At(12, 11), At(13, 0), At(13, 0)), Felt.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([At(-30, 0), At(1, -11), At(30, -2), At(0, 9)]), Felt);
        layers.Add(Tail.Along((At(0, -2), 1.1f), (At(18, 1), 1.1f), (At(24, 8), 1.1f), (At(24, 18), 1.1f)), Gold, 0.8f);
        layers.Add(Curves.Closed(At(22, 16), At(26, 16), At(28, 27), At(28, 27), At(20, 27), At(20, 27)), Gold, 0.8f);
    }

    /// <summary>Matches. One of them has got it.</summary>
    public static void AddClass(Layers layers)
    {
        AddMatch(layers, new(-58, 60), -8, 44, 0);
        AddMatch(layers, new(-39, 66), 3, 40, 1);
        AddMatch(layers, new(42, 66), 5, 46, 2);
    }

    /// <param name="lean">In degrees.</param>
    private static void AddMatch(Layers layers, SKPoint foot, float lean, float high, int number)
    {
        using var moved = layers.Move(foot, lean);
        bool burns = number == 2;
        if (number != 1)
            layers.Add(Limb.Along((new(-3, -high * 0.4f), 1.5f), (new(-12, -high * 0.5f), 1.5f), (new(-14, -high * 0.86f), 1.5f)), Stick, 0.8f);
        layers.Add(Polygon.Of([new(-5.4f, 0), new(-5.4f, -high), new(5.4f, -high), new(5.4f, 0)]), Stick);
        layers.Add(Limb.Along((new(3, -high * 0.4f), 1.5f), (new(11, -high * 0.3f), 1.5f), (new(6, -high * 0.16f), 1.5f)), Stick, 0.8f);
        if (burns)
        {
            layers.Add(Curves.Closed(
                new(1, -high - 36), new(1, -high - 36), new(11, -high - 16), new(8, -high), new(-8, -high), new(-11, -high - 14)),
                SKColor.Parse("FF9A30"));
            layers.Tint(Curves.Closed(new(1, -high - 22), new(1, -high - 22), new(6, -high - 8), new(0, -high), new(-6, -high - 8)),
                SKColor.Parse("FFF0A0"));
            layers.AddGlow(new(0, -high - 14), 34, Spark.Fade(0.8f));
        }
        else
        {
            layers.Add(Curves.Closed(
                new(-8, -high + 4), new(-9, -high - 6), new(0, -high - 13), new(9, -high - 6), new(8, -high + 4), new(0, -high + 6)), Red);
        }

        float eyes = -high + 11;
        foreach (float x in (ReadOnlySpan<float>)[-2.7f, 2.7f])
        {
            layers.Add(Curves.Oval(x, eyes, 2.7f, burns ? 3.8f : 3.2f), SKColors.White, 0.6f);
            layers.Tint(Curves.Oval(x + (foot.X < 0 ? 0.8f : -0.8f), eyes - 0.8f, 1.2f, 1.6f), Ink);
        }

        if (burns)
            layers.Add(Curves.Oval(0, eyes + 8, 2.4f, 2.8f), SKColor.Parse("6A1828"), 0.6f);
        else
            layers.Cut(Curves.Open(new(-2.4f, eyes + 6.4f), new(0, eyes + 8), new(2.4f, eyes + 6.4f)), 1);
    }

    /// <summary>A sandwich below a full mouth.</summary>
    /// <param name="middle">Of what is left of it.</param>
    public static void AddLunch(Layers layers, SKPoint middle, SKColor cover)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        SKColor crust = SKColor.Parse("C88440"), crumb = SKColor.Parse("F4DCA8"), leaf = SKColor.Parse("7CB840");
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Oval(At(side * 13, -16), 9, 7.4f), cover.Mix(SKColors.White, 0.1f), 0.8f);
            layers.Bloom(At(side * 15, -16), 7, 5, SKColor.Parse("FFB0A0").Fade(0.7f));
        }

        layers.Pen((At(-11, -16), At(0, -11), At(11, -16), 3.4f));
        layers.Add(Curves.Closed(At(2, -15), At(8, -16), At(13, -11), At(9, -7), At(7, -10), At(3, -8)), leaf, 0.8f);
        layers.Add(Curves.Closed(
            At(-27, 11), At(-27, 11), At(27, 10), At(27, 10), At(28, 18), At(25, 22), At(25, 22), At(-25, 23), At(-25, 23), At(-28, 18)), crust);
        layers.Tint(Polygon.Of([At(-30, 8), At(30, 8), At(30, 17), At(-30, 18)]), crumb);
        layers.Add(Polygon.Of([At(-25, 6), At(25, 5), At(19, 13), At(12, 9), At(3, 16), At(-7, 9), At(-18, 14)]), SKColor.Parse("FFD050"), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-17, 0, 17])
            layers.Add(Limb.Along((At(x - 6, 5), 2.4f), (At(x + 6, 4.6f), 2.4f)), SKColor.Parse("E8503C"), 0.8f);
        layers.Add(Curves.Closed([.. Fur.Tufts(At(-28, 1), At(28, 1), 7, -5), At(26, -2), At(-26, -2)]), leaf, 0.9f);
        // Somebody has had three bites.
        layers.Add(Curves.Closed(
            At(-28, 1), At(-28, 1), At(-28, -9), At(-28, -9), At(-15, -10), At(-15, -10), At(-13, -4), At(-6, -2), At(0, -5), At(6, -2), At(13, -4),
            At(15, -10), At(15, -10), At(28, -9), At(28, -9), At(28, 1), At(28, 1)), crust);
        layers.Tint(Curves.Closed(
            At(-30, 2), At(-30, 2), At(-30, -5), At(-20, -5), At(-16, -12), At(-12, -12), At(0, -8), At(12, -12), At(16, -12), At(20, -5), At(30, -5),
            At(30, 2), At(30, 2)), crumb);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Limb.Along((At(side * 38, -2), 3.4f), (At(side * 41, 12), 3.4f), (At(side * 29, 9), 3.2f)), cover.Mix(Dusk, 0.3f), 0.9f);
            layers.Add(Curves.Oval(At(side * 26, 5), 5.4f, 6), Linen.Mix(SKColors.White, 0.5f), 0.9f);
        }
    }

    /// <summary>With a napkin, a fork and an empty plate.</summary>
    public static void AddOwner(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        Farmyard.AddMouse(layers, foot, size);
        layers.Add(Curves.Closed(At(-8, 15), At(0, 18), At(7, 15), At(3, 6), At(-1, 1), At(-1, 1), At(-6, 6)), SKColors.White, 0.9f);
        layers.Add(Limb.Along((At(11, 4), 1.4f * size), (At(13, 24), 1.2f * size)), Steel, 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[-3, 0, 3])
            layers.Add(Limb.Along((At(13 + x * 0.8f, 24), size), (At(13.4f + x, 32), 0.8f * size)), Steel, 0.6f);
        layers.Add(Curves.Oval(At(-14, 5), 12 * size, 3.4f * size), Linen.Mix(SKColors.White, 0.6f), 0.9f);
        layers.Add(Curves.Oval(At(-14, 5.4f), 7.4f * size, 1.7f * size), Linen.Mix(Dusk, 0.1f), 0.6f);
        layers.Add(Limb.Along((At(-1, 11), 1.8f * size), (At(-6, 6), 1.7f * size)), SKColor.Parse("BCB4C8"), 0.7f);
    }
}
