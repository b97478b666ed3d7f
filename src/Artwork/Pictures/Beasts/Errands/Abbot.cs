using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A gardener's apron, a collar of bamboo, and what he has broken so far: a brick, a vow and bread.</summary>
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
        AddHalves(layers, new(1, 74), 17, 6, AddVow);
        AddHalves(layers, new(-64, -18), 14, 12, AddBrick);
        AddHalves(layers, new(66, -18), 14, 10, AddLoaf);
        foreach (float side in Halves.Sides)
        {
            SKPoint palm = new(side * 65, 3);
            layers.Add(Tail.Along((new(side * 46, 44), 9), (new(side * 64, 38), 12), (palm, 9)), coat.Dark, joint: new(side * 44, 46));
            Paw.Add(layers, palm, -90, 1.7f, coat.Dark.Mix(SKColors.White, 0.12f));
        }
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

    private static void AddVow(Layers layers)
    {
        layers.Add(Polygon.Of([new(-16, -12), new(9, -12), new(5, -6), new(10, 0), new(5, 6), new(9, 12), new(-16, 12)]), Linen);
        foreach (float y in (ReadOnlySpan<float>)[-6, 0, 6])
            layers.Cut(Curves.Open(new(-12, y), new(1, y)), 1.2f, Wood);
        layers.Tint(Curves.Oval(9, 5, 6, 6), Red);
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
