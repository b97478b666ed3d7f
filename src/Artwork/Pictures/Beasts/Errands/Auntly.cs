using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>
/// The outfit of a boxing kangaroo who is somebody's aunt: gloves, pearls, a hat, and a bib with sweets in its pocket. The other pocket is her own.
/// </summary>
internal static class Auntly
{
    public static readonly Errand Errand = new(142, AddBody, AddBefore) { Belt = 130, Core = (-68, 68) };

    private static readonly SKColor Glove = SKColor.Parse("D2323C"), Apron = SKColor.Parse("7ABCE0"), Hat = SKColor.Parse("8A4A9A");

    /// <summary>Below the head, with both gloves up.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Tail.Along((new(16, 108), 16), (new(46, 124), 12), (new(68, 122), 8), (new(80, 108), 3)), coat.Own.Mix(Dusk, 0.2f));
        AddArm(layers, coat.Own, new(-20, 50), new(-54, 62), new(-48, 30));
        AddArm(layers, coat.Own, new(22, 50), new(56, 58), new(48, 22));
        foreach (float side in Halves.Sides)
            AddLeg(layers, coat, side);
        layers.Add(Curves.Closed(
            new(-14, 10), new(18, 10), new(24, 34), new(36, 56), new(42, 88), new(32, 122), new(1, 130), new(-30, 122), new(-40, 88),
            new(-34, 56), new(-22, 34)), coat.Own.Mix(Dusk, 0.06f));
        Fur.Lay(layers, coat.Seed + 1, 60, 9, chance => (new SKPoint(chance.NextSingle() * 70 - 34, 20 + chance.NextSingle() * 100), 90));
        layers.Tint(Curves.Closed(new(-16, 24), new(18, 24), new(28, 60), new(30, 100), new(1, 124), new(-28, 100), new(-26, 60)), coat.Pale);
        layers.Tint(Curves.Closed(new(-18, 14), new(26, 14), new(26, 42), new(8, 54), new(-12, 42)), Dusk.Fade(0.35f));
        AddBib(layers);
        AddSomebody(layers, new(13, 93));
        layers.Add(Curves.Closed(new(-30, 93), new(-30, 93), new(1, 100), new(32, 93), new(32, 93), new(30, 114), new(1, 126), new(-28, 114)),
            coat.Pale.Mix(coat.Own, 0.3f));
        Fur.Lay(layers, coat.Seed + 2, 30, 8, chance => (new SKPoint(chance.NextSingle() * 50 - 24, 96 + chance.NextSingle() * 20), 90));
        layers.Trim(Curves.Open(new(-32, 94), new(1, 101), new(34, 94)), 4, coat.Pale);
    }

    /// <summary>Made for jumping, and for standing on the toes of others.</summary>
    private static void AddLeg(Layers layers, Coat coat, float side)
    {
        SKPoint At(float x, float y) => Halves.P(side, x, y);
        layers.Add(Curves.Closed(At(14, 92), At(30, 80), At(50, 92), At(50, 118), At(34, 128), At(16, 120)),
            coat.Own.Mix(Dusk, side > 0 ? 0.16f : 0.08f));
        layers.Add(Curves.Closed(At(24, 116), At(38, 112), At(50, 120), At(66, 134), At(66, 142), At(40, 143), At(26, 136)), coat.Own);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(49, 138), (58, 138)])
            layers.Cut(Curves.Open(At(x - 4, y - 6), At(x, y - 2), At(x + 1, y + 4)), 1.2f);
    }

    /// <summary>Her pearls, and the hat that she wears to church.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        for (int i = 0; i <= 12; i++)
        {
            var pearl = Limb.From(new(1, 28), i * 15, 19);
            layers.Add(Curves.Oval(pearl, 2.7f, 2.7f), SKColor.Parse("FFF4EA"), 0.7f);
        }

        layers.Add(Curves.Closed(new(-26, -20), new(0, -27), new(26, -22), new(28, -16), new(2, -19), new(-26, -14)), Hat.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(new(-15, -22), new(-13, -38), new(2, -42), new(17, -39), new(20, -23), new(2, -26)), Hat);
        layers.Trim(Curves.Open(new(-17, -25), new(2, -29), new(22, -26)), 3.6f, Straw);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[(-9, -30, "FFF0F4"), (-1, -35, "F58AA8"), (-3, -27, "F0C04A")])
            Countryside.AddBlossom(layers, new(x, y), 3.4f, SKColor.Parse(colour));
    }

    private static void AddArm(Layers layers, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint fist)
    {
        layers.Add(Tail.Along((shoulder, 9), (elbow, 8), (fist, 6)), coat);
        float side = MathF.Sign(fist.X);
        layers.Add(Limb.Along((new(fist.X - 1, fist.Y + 13), 9), (new(fist.X, fist.Y + 5), 9.6f)), Linen);
        layers.Add(Curves.Closed(
            new(fist.X - 11, fist.Y + 8), new(fist.X - 18, fist.Y - 6), new(fist.X - 13, fist.Y - 24), new(fist.X + 2, fist.Y - 28),
            new(fist.X + 16, fist.Y - 22), new(fist.X + 18, fist.Y - 5), new(fist.X + 11, fist.Y + 8)), Glove);
        layers.Polish(0.4f);
        float thumb = fist.X - side * 12;
        layers.Add(Tail.Along((new(thumb, fist.Y + 3), 5), (new(thumb, fist.Y - 9), 5.6f), (new(thumb + side * 8, fist.Y - 14), 4.4f)),
            Glove.Mix(SKColors.White, 0.1f));
    }

    private static void AddBib(Layers layers)
    {
        foreach (float side in Halves.Sides)
            layers.Add(Limb.Along((new(side * 15 + 1, 32), 2.6f), (new(side * 20 + 1, 56), 2.6f)), Apron.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(new(-24, 50), new(-24, 50), new(1, 54), new(26, 50), new(26, 50), new(32, 86), new(1, 92), new(-30, 86)), Apron);
        layers.Weave(SKColors.White.Fade(0.7f), 11);
        AddSweets(layers, new(-13, 74));
        layers.Add(Curves.Closed(new(-25, 70), new(-25, 70), new(-12, 72), new(1, 71), new(1, 71), new(0, 84), new(-12, 86), new(-24, 83)),
            Apron.Mix(SKColors.White, 0.35f));
        layers.Trim(Curves.Open(new(-27, 71), new(-12, 73), new(3, 72)), 2.6f, Red);
    }

    private static void AddSweets(Layers layers, SKPoint pocket)
    {
        using var moved = layers.Move(pocket, size: 0.84f);
        layers.Add(Limb.Along((new(-5, 2), 1.2f), (new(-8, -14), 1.2f)), Linen, 0.8f);
        layers.Add(Curves.Oval(-9, -20, 8.4f, 8.4f), SKColor.Parse("F58AA8"));
        layers.Cut(Curves.Open(new(-9, -20), new(-4, -22), new(-7, -26), new(-14, -22), new(-11, -15), new(-3, -17)), 1.6f, SKColors.White);
        SKPoint[] cane = [new(5, 4), new(5, -10), new(6, -22), new(14, -22), new(14, -14)];
        layers.Add(Tail.Along([.. cane.Select(at => (at, 2.6f))]), SKColors.White);
        foreach (float y in (ReadOnlySpan<float>)[-4, -11, -18])
            layers.Tint(Polygon.Of([new(1, y), new(9, y - 4), new(9, y - 1), new(1, y + 3)]), Red);
    }

    /// <summary>He lost in the first round.</summary>
    private static void AddSomebody(Layers layers, SKPoint pocket)
    {
        SKPoint At(float x, float y) => pocket + new SKPoint(x, y);
        layers.Add(Curves.Oval(At(0, -9), 11, 11), SKColor.Parse("F0B488"));
        // He still sees double.
        foreach (float x in (ReadOnlySpan<float>)[-4.4f, 4.6f])
        {
            layers.Add(Curves.Oval(At(x, -9), 3.5f, 3.5f), SKColors.White, 0.7f);
            layers.Add(Curves.Oval(At(x * 0.7f, -9 + x * 0.25f), 1.2f, 1.2f), Dusk, 0.5f);
        }

        layers.Cut(Curves.Open(At(-4, -2.4f), At(-1, -4), At(2, -2), At(5, -3.4f)), 1.2f);
        layers.Add(Curves.Closed(At(-13, -11), At(-11, -23), At(0, -28), At(11, -23), At(13, -11), At(0, -14)), Steel);
        layers.Add(Polygon.Of([At(-2, -26), At(10, -36), At(14, -28), At(4, -23)]), Red, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-10, 10])
            layers.Add(Limb.Along((At(x, -1), 3.2f), (At(x, 3), 3.2f)), SKColor.Parse("F0B488"), 0.8f);
    }
}
