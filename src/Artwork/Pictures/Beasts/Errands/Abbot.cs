using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A robe, a hard paw, and on a table what has met it so far: bricks, a vow and bread.</summary>
internal static class Abbot
{
    public static readonly Errand Errand = new(84, AddBody, AddBefore) { Core = (-68, 68) };

    private const float Low = 150, Table = 122;

    private static readonly SKColor Robe = SKColor.Parse("E8842C"), Sash = SKColor.Parse("8A2A3C"), Brick = SKColor.Parse("C2583C"),
        Crust = SKColor.Parse("D8944A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-26, 12), new(28, 12), new(50, 28), new(60, 60), new(62, Low), new(62, Low), new(-60, Low), new(-60, Low), new(-58, 60),
            new(-48, 28)), coat.Dark);
        // It leaves one shoulder bare.
        layers.Add(Curves.Closed(
            new(16, 14), new(36, 16), new(56, 32), new(64, 62), new(66, Low), new(66, Low), new(-62, Low), new(-62, Low), new(-60, 78), new(-40, 66),
            new(-8, 44)), Robe);
        layers.Fold(
            (new(34, 24), new(10, 60), new(-40, 82), 6), (new(46, 30), new(30, 70), new(-8, 96), 6), (new(56, 44), new(52, 74), new(30, 100), 5));
        layers.Trim(Curves.Open(new(22, 10), new(-6, 46), new(-40, 68), new(-66, 80)), 5, Sash, Gold);
        for (int i = -4; i <= 4; i++)
            layers.Add(Curves.Oval(2 + i * 7, 46 - i * i * 1.1f, 4.2f, 4.2f), Wood, 0.8f);
    }

    /// <summary>The paws, and what lies before him.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddBand(layers);
        // The edge of this paw comes down next.
        layers.Add(Tail.Along((new(-46, 46), 8), (new(-66, 34), 12.5f), (new(-59, 8), 10)), coat.Dark, joint: new(-44, 46));
        layers.Add(Curves.Closed(new(-70, 8), new(-68, -10), new(-56, -30), new(-45, -35), new(-38, -27), new(-44, -8), new(-49, 10)),
            coat.Dark.Mix(SKColors.White, 0.12f));
        layers.Add(Limb.Along((new(-53, 4), 5), (new(-46, -9), 4.4f)), coat.Dark.Mix(SKColors.White, 0.2f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-62, -20), (-54, -30), (-45, -36)])
            layers.Add(Curves.Closed(new(x - 3, y + 3), new(x + 2, y - 8), new(x + 2, y - 8), new(x + 4, y + 1)), Horn, 0.8f);
        if (!layers.IsFramed)
            return;
        layers.Add(Polygon.Of([new(-110, Table), new(110, Table), new(114, Low + 40), new(-114, Low + 40)]), Wood);
        foreach (float x in (ReadOnlySpan<float>)[-48, 50])
            layers.Cut(Curves.Open(new(x, Table), new(x, Low + 40)));
        layers.Trim(Curves.Open(new(-112, Table + 4), new(112, Table + 4)), 7, Wood.Mix(SKColors.White, 0.25f));
        layers.Add(Polygon.Of([new(-26, Table), new(28, Table), new(28, Low), new(1, Low + 12), new(-26, Low)]), Sash);
        layers.Trim(Curves.Open(new(-24, Table), new(-24, Low - 2), new(-24, Low - 2), new(1, Low + 9), new(26, Low - 2), new(26, Low - 2),
            new(26, Table)), 3, Gold);
        AddHalves(layers, new(-41, Table - 8), 17, 0, AddBrick);
        AddHalves(layers, new(-41, Table - 25), 14, 18, AddBrick);
        AddHalves(layers, new(7, Table - 17), 10, -9, AddVow);
        AddHalves(layers, new(48, Table - 10), 13, -10, AddLoaf);
    }

    /// <summary>Its ends lie on the robe.</summary>
    private static void AddBand(Layers layers)
    {
        foreach (float low in (ReadOnlySpan<float>)[7, 0])
            layers.Add(Tail.Along((new(26, -9), 3), (new(33, 0), 3.4f), (new(33 + low, 16), 3.8f), (new(35 + low * 2, 34 - low), 4)), Sash, 0.9f);
        layers.Add(Curves.Closed(
            new(-27, -13), new(-14, -17), new(2, -18), new(18, -17), new(29, -13), new(28, -6), new(2, -11), new(-26, -6)), Sash);
        layers.Add(Curves.Oval(2, -14, 4.4f, 4.4f), Gold, 0.8f);
    }

    /// <summary>Of what was whole before he came.</summary>
    /// <param name="apart">How far each is from the middle.</param>
    /// <param name="turn">Of the left one, in degrees.</param>
    private static void AddHalves(Layers layers, SKPoint middle, float apart, float turn, Action<Layers> add)
    {
        foreach (float side in Halves.Sides)
        {
            using var moved = layers.Move(new(middle.X - side * apart, middle.Y));
            using var turned = layers.Transform(SKMatrix.CreateScale(side * 1.15f, 1.15f).PreConcat(SKMatrix.CreateRotationDegrees(turn)));
            add(layers);
        }
    }

    private static void AddBrick(Layers layers) =>
        layers.Add(Polygon.Of([new(-15, -7), new(10, -7), new(14, -2), new(9, 1), new(13, 7), new(-15, 7)]), Brick);

    private static void AddVow(Layers layers)
    {
        layers.Add(Polygon.Of([new(-9, -17), new(7, -17), new(4, -10), new(8, -4), new(3, 3), new(7, 9), new(5, 15), new(-9, 15)]), Linen);
        foreach (float y in (ReadOnlySpan<float>)[-11, -5, 1])
            layers.Cut(Curves.Open(new(-6, y), new(2, y)), 1, Wood);
        layers.Tint(Curves.Oval(6, 9, 5, 5), Red);
    }

    private static void AddLoaf(Layers layers)
    {
        layers.Add(Curves.Closed(new(-16, 2), new(-14, -9), new(0, -12), new(9, -11), new(9, -11), new(5, -4), new(10, 2), new(7, 9), new(7, 9),
            new(-12, 9)), Crust);
        layers.Tint(Curves.Closed(new(5, -14), new(2, -5), new(6, 2), new(3, 12), new(14, 12), new(14, -14)), Linen);
        layers.Cut(Curves.Open(new(-9, -7), new(-5, -2)), 1.2f);
        layers.Cut(Curves.Open(new(-3, -9), new(0, -3)), 1.2f);
    }
}
