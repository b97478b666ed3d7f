using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A gardener's apron, a collar of bamboo, and what he has broken so far: a brick, bread and the silence.</summary>
internal static class Abbot
{
    public static readonly Errand Errand = new(132, AddBody, AddBefore) { Core = (-92, 92) };

    private const float Low = 200;

    private static readonly SKColor Apron = SKColor.Parse("4E8A5A"), Bamboo = SKColor.Parse("9CCB4A"), Brick = SKColor.Parse("D0603C"),
        Crust = SKColor.Parse("E0A050");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-26, 12), new(28, 12), new(50, 28), new(60, 60), new(62, Low), new(62, Low), new(-60, Low), new(-60, Low), new(-58, 60),
            new(-48, 28)), coat.Dark);
        foreach (float side in Halves.Sides)
            layers.Add(Limb.Along((new(side * 8, 10), 4), (new(side * 28, 50), 4)), Apron.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-34, 46), new(-34, 46), new(0, 50), new(36, 46), new(36, 46), new(42, 78), new(56, 96), new(58, Low), new(58, Low), new(-56, Low),
            new(-56, Low), new(-54, 96), new(-40, 78)), Apron);
        layers.Trim(Curves.Open(new(-35, 49), new(0, 53), new(37, 49)), 4, Straw);
        for (int i = -5; i <= 5; i++)
            AddLeaf(layers, new(1 + i * 7, 40 - i * i * 0.7f), 90 - i * 13);
    }

    private static void AddLeaf(Layers layers, SKPoint root, float way)
    {
        SKPoint tip = Limb.From(root, way, 19), middle = Limb.From(root, way, 7);
        layers.Add(Curves.Closed(root, root, Limb.From(middle, way + 90, 4.6f), tip, tip, Limb.From(middle, way - 90, 4.6f)), Bamboo, 0.8f);
    }

    /// <summary>The paws, and what has met them.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddHalves(layers, new(-64, -18), 14, 12, AddBrick);
        AddHalves(layers, new(66, -18), 14, 10, AddLoaf);
        foreach (float side in Halves.Sides)
        {
            var palm = new SKPoint(side * 65, 3);
            layers.Add(Tail.Along((new(side * 46, 44), 9), (new(side * 64, 38), 12), (palm, 9)), coat.Dark, joint: new(side * 44, 46));
            Paw.Add(layers, palm, -90, 1.7f, coat.Dark.Mix(SKColors.White, 0.12f));
        }

        // Those who sat here because of the silence.
        foreach (var (x, y, side, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-62, -50, -1, Brick), (-12, -62, -1, Straw), (44, -54, 1, SKColor.Parse("4A90D8")),
        ])
            AddBird(layers, new(x, y), side, colour);
    }

    /// <summary>It flies up, and away to one side.</summary>
    private static void AddBird(Layers layers, SKPoint middle, float side, SKColor colour)
    {
        using var moved = layers.Move(middle);
        using var turned = layers.Transform(SKMatrix.CreateScale(side, 1).PreConcat(SKMatrix.CreateRotationDegrees(-34)));
        AddWing(new(-2, -2), new(4, -20), new(-12, -17));
        layers.Add(Polygon.Of([new(-9, 0), new(-20, -4), new(-17, 1), new(-20, 5)]), colour.Mix(Dusk, 0.2f), 0.8f);
        layers.Add(Polygon.Of([new(14, -4), new(20, -6), new(15, 0), new(19, 3), new(13, 2)]), Gold, 0.7f);
        layers.Add(Curves.Closed(new(-11, -1), new(0, -6), new(10, -8), new(16, -3), new(12, 5), new(0, 7)), colour, 0.9f);
        layers.Add(Curves.Oval(10.4f, -2.4f, 2.3f, 2.5f), SKColors.White, 0.5f);
        layers.Tint(Curves.Oval(10.8f, -2.4f, 1.1f, 1.3f), Ink);
        AddWing(new(0, 0), new(-6, -22), new(-20, -12));

        void AddWing(SKPoint root, SKPoint tip, SKPoint back) => layers.Add(
            Curves.Closed(new(root.X + 6, root.Y), tip, tip, back, back, new(root.X - 6, root.Y + 2)), colour.Mix(SKColors.White, 0.2f), 0.9f);
    }

    /// <summary>Of what was whole before he came.</summary>
    /// <param name="apart">How far each is from the middle.</param>
    /// <param name="turn">Of the left one, in degrees.</param>
    private static void AddHalves(Layers layers, SKPoint middle, float apart, float turn, Action<Layers> add)
    {
        foreach (float side in Halves.Sides)
        {
            using var moved = layers.Move(new(middle.X - side * apart, middle.Y));
            using var turned = layers.Transform(SKMatrix.CreateScale(side * 1.1f, 1.1f).PreConcat(SKMatrix.CreateRotationDegrees(turn)));
            add(layers);
        }
    }

    private static void AddBrick(Layers layers)
    {
        layers.Add(Polygon.Of([new(-14, -9), new(9, -9), new(13, -3), new(8, 1), new(12, 9), new(-14, 9)]), Brick);
        layers.Tint(Polygon.Of([new(-16, -11), new(14, -11), new(14, -4), new(-16, -4)]), Brick.Mix(SKColors.White, 0.3f));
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
