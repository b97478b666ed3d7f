using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>How a demon earns a living where four roads meet. What people have given lies in the case of his fiddle.</summary>
internal static class Busker
{
    public static readonly Errand Errand = new(Foot, null, AddBefore) { Core = (-74, 78), Lean = 13, AddBehind = AddSignpost };

    private const float Foot = 118;

    private static readonly SKColor Varnish = SKColor.Parse("B85A2C"), Velvet = SKColor.Parse("8A2448"), Soul = SKColor.Parse("BFE4F0"),
        Board = SKColor.Parse("B08850");

    /// <summary>Only one of the ways is short.</summary>
    private static void AddSignpost(Layers layers, Coat coat)
    {
        layers.Add(Polygon.Of([new(-64, -64), new(-55, -66), new(-54, Foot), new(-64, Foot)]), Wood);
        foreach (var (y, turn, way) in (ReadOnlySpan<(float, float, float)>)[(-48, -6, -1), (-27, 5, 1), (-6, -3, -1)])
        {
            using var moved = layers.Move(new(-59, y), turn);
            using var mirrored = layers.Transform(SKMatrix.CreateScale(way, 1));
            layers.Add(Polygon.Of([new(-9, -8), new(17, -8), new(26, 0), new(17, 8), new(-9, 8)]), Board);
            layers.Cut(Curves.Open(new(-4, -2), new(6, -3), new(14, -2)), 1.3f, Wood.Mix(Dusk, 0.4f));
            layers.Cut(Curves.Open(new(-4, 3), new(4, 2), new(10, 3)), 1.3f, Wood.Mix(Dusk, 0.4f));
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        Regalia.AddSleeve(layers, coat.Dark, new(44, 52), new(72, 84), new(68, 50), Linen);
        using (layers.Move(new(24, 42), 74))
            AddFiddle(layers);
        Fist.Add(layers, new(68, 47), new(65, 35), -20, -100, 1.15f, coat.Own);
        Regalia.AddSleeve(layers, coat.Dark, new(-42, 52), new(-66, 88), new(-38, 74), Linen);
        // The bow lies across the strings.
        layers.Add(Limb.Along((new(-32, 74), 1.7f), (new(58, 6), 1.3f)), Wood, 0.9f);
        layers.AddThread(Curves.Open(new(-28, 77), new(59, 11)), 0.9f, SKColors.White);
        Fist.Add(layers, new(-37, 74), new(-27, 70), -38, 0, 1.15f, coat.Own);
        AddCase(layers);
    }

    /// <summary>Upright, its middle between the curves.</summary>
    private static void AddFiddle(Layers layers)
    {
        layers.Add(Limb.Along((new(0, -18), 3), (new(0, -56), 2.4f)), Ink.Mix(Wood, 0.3f));
        layers.Add(Curves.Oval(0, -60, 4.6f, 5), Varnish);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-6, -55), (6, -52)])
            layers.Add(Limb.Along((new(0, y), 1.2f), (new(x, y), 1.6f)), Wood, 0.7f);
        layers.Add(Curves.Closed(
            new(0, -25), new(13, -24), new(17, -12), new(9, -3), new(10, 5), new(21, 13), new(19, 29), new(0, 34), new(-19, 29), new(-21, 13),
            new(-10, 5), new(-9, -3), new(-17, -12), new(-13, -24)), Varnish);
        layers.Polish(0.4f);
        foreach (float side in Halves.Sides)
            layers.Cut(Curves.Open(new(side * 9, -3), new(side * 7, 2), new(side * 10, 7), new(side * 8, 12)), 1.5f);
        layers.Add(Polygon.Of([new(-3.4f, 16), new(3.4f, 16), new(2, 31), new(-2, 31)]), Ink.Mix(Wood, 0.3f), 0.7f);
        layers.Add(Limb.Along((new(-6, 8), 1.3f), (new(6, 8), 1.3f)), Linen, 0.7f);
        foreach (float x in (ReadOnlySpan<float>)[-1.6f, 0, 1.6f])
            layers.Cut(Curves.Open(new(x, 20), new(x * 0.7f, -52)), 0.5f, SKColors.White);
    }

    private static void AddCase(Layers layers)
    {
        layers.Add(Curves.Closed(new(-66, 92), new(-58, 84), new(46, 84), new(62, 90), new(62, 108), new(-66, 108)), Ink.Mix(Wood, 0.35f));
        layers.Add(Curves.Closed(new(-58, 96), new(-52, 89), new(42, 89), new(54, 94), new(54, 108), new(-58, 108)), Velvet, 0.9f);
        // Somebody has paid in full, and looks for the exit.
        AddSoul(layers, new(-50, 92), 0.95f);
        AddSoul(layers, new(30, 91), -1.05f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-12, 100), (4, 97), (-3, 104), (12, 103), (-18, 105), (44, 102)])
            layers.Add(Curves.Oval(x, y, 6.4f, 4.2f), Gold, 0.8f);
        // And a button.
        layers.Add(Curves.Oval(-4, 94, 5, 4), SKColor.Parse("4A90D8"), 0.8f);
        layers.Tint([Curves.Oval(-5.6f, 94, 0.9f, 0.9f), Curves.Oval(-2.4f, 94, 0.9f, 0.9f)], Ink);
        layers.Add(Curves.Closed(new(-70, 104), new(-70, 104), new(66, 104), new(66, 104), new(64, 124), new(40, 126), new(-56, 126), new(-68, 124)),
            Ink.Mix(Wood, 0.5f));
        layers.Trim(Curves.Open(new(-74, 107), new(70, 107)), 2, Gold);
        // On a milestone that has been turned over.
        layers.Add(Polygon.Of([new(-80, 123), new(82, 123), new(78, DemonBody.Waist + 12), new(-76, DemonBody.Waist + 12)]), SKColor.Parse("9A92A8"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-46, 134), (20, 138), (54, 130)])
            layers.Cut(Curves.Open(new(x - 6, y - 2), new(x, y), new(x, y), new(x + 5, y - 5), new(x + 5, y - 5), new(x + 10, y - 4)), 1.1f);
    }

    /// <param name="size">Less than 0 for one that looks to the left.</param>
    private static void AddSoul(Layers layers, SKPoint middle, float size)
    {
        float tall = MathF.Abs(size);
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * tall);
        layers.Add(Curves.Closed(At(-10, 16), At(-11, -4), At(-5, -15), At(6, -24), At(6, -24), At(5, -15), At(11, -4), At(10, 16)), Soul, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-2, 5])
        {
            layers.Tint(Curves.Oval(At(x, -3), 2.3f * tall, 2.9f * tall), Ink);
            layers.Tint(Curves.Oval(At(x + 0.6f, -4), 0.8f * tall, tall), SKColors.White);
        }

        layers.Tint(Curves.Oval(At(1.6f, 4), 1.8f * tall, 2.2f * tall), Ink);
    }
}
