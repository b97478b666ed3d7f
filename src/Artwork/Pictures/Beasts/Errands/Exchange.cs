using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>All that a customer had, against a feather. One finger of the shopkeeper helps a little.</summary>
internal static class Exchange
{
    public static readonly Errand Errand = new(130, null, AddBefore) { AddOnChest = AddApron, Core = (-80, 80) };

    private const float Table = 118;

    private static readonly SKColor Bright = SKColor.Parse("F8D060");

    /// <summary>Whoever wears one has been in business for a long time.</summary>
    private static void AddApron(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(new(-26, 40), new(-22, 34), new(-16, 40), new(-12, 58), new(14, 58), new(18, 40), new(24, 34), new(28, 40),
            new(34, 160), new(-32, 160)), SKColor.Parse("3E7A5A"));
        layers.Fold((new(-16, 62), new(-20, 84), new(-18, 112), 5), (new(20, 62), new(24, 84), new(22, 112), 5));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        var skin = coat.Own.Mix(SKColors.White, 0.08f);
        layers.Add(Limb.Arm(new(-38, 60), new(-56, 98), new(-46, 134), 14, 12, 10, 9, 7), skin, joint: new(-32, 56));
        layers.Add(Limb.Arm(new(38, 60), new(82, 84), new(73, 54), 14, 12, 10, 9, 7), skin, joint: new(32, 58));
        if (layers.IsFramed)
        {
            layers.Add(Polygon.Of([new(-110, Table), new(110, Table), new(116, 170), new(-116, 170)]), Wood);
            layers.Trim(Curves.Open(new(-112, Table + 4), new(112, Table + 4)), 7, Gold);
        }

        layers.Add(Curves.Closed(new(-24, Table + 2), new(-18, Table - 8), new(-3, Table - 12), new(12, Table - 8), new(18, Table + 2)), Gold);
        layers.Add(Limb.Along((new(-3, Table - 8), 3), (new(-3, 68), 3)), Gold);
        layers.Add(Limb.Along((new(-52, 60), 2.6f), (new(-3, 68), 3.8f), (new(48, 76), 2.6f)), Gold);
        layers.Add(Curves.Oval(-3, 67, 6, 6), Red);
        AddPan(layers, new(-50, 60));
        AddTreasure(layers, new(-50, 87));
        AddPan(layers, new(47, 76));
        AddFeather(layers, new(46, 103));
        AddHand(layers);
    }

    /// <summary>In a white glove, as worn by somebody who has nothing to hide. It reaches over the beam and presses it down.</summary>
    private static void AddHand(Layers layers)
    {
        var glove = SKColors.White.Mix(Dusk, 0.04f);
        layers.Add(Limb.Along((new(72, 52), 6), (new(63, 44), 8.4f)), glove);
        layers.Add(Limb.Along((new(65, 55), 3.6f), (new(80, 51), 3.6f)), glove);
        layers.Add(Tail.Along((new(58, 41), 4.4f), (new(49, 48), 4), (new(49, 72), 3.4f)), glove);
        foreach (float x in (ReadOnlySpan<float>)[64, 58])
            layers.Add(Limb.Along((new(x, 44), 3.6f), (new(x - 1, 53), 3.4f)), glove, 0.9f);
    }

    private static void AddPan(Layers layers, SKPoint top)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Along((top, 1.4f), (new(top.X + side * 17, top.Y + 28), 1.4f)), Bright, 0.9f);
        layers.Add(Curves.Closed(new(top.X - 21, top.Y + 28), new(top.X - 21, top.Y + 28), new(top.X, top.Y + 31), new(top.X + 21, top.Y + 28),
            new(top.X + 21, top.Y + 28), new(top.X + 12, top.Y + 40), new(top.X - 12, top.Y + 40)), Bright);
    }

    /// <summary>All that somebody had.</summary>
    private static void AddTreasure(Layers layers, SKPoint foot)
    {
        SKPoint At(float x, float y) => foot + new SKPoint(x, y);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-13, 0), (-4, 1), (5, 1), (14, 0), (-9, -6), (0, -6), (9, -6), (-3, -12)])
            layers.Add(Curves.Oval(At(x, y), 6, 4), Bright.Mix(Gold, 0.4f), 0.9f);
        layers.Add(Polygon.Of([At(-9, -14), At(-12, -29), At(-4, -22), At(1, -32), At(6, -22), At(14, -29), At(11, -14)]), Bright);
        layers.Add(Curves.Oval(At(1, -18), 2.6f, 2.6f), Red, 0.8f);
    }

    private static void AddFeather(Layers layers, SKPoint foot)
    {
        SKPoint At(float x, float y) => foot + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-20, 0), At(-20, 0), At(-12, -10), At(4, -12), At(20, -4), At(20, -4), At(10, 2), At(-6, 3)), SKColors.White);
        layers.Cut(Curves.Open(At(-24, 1), At(-4, -4), At(16, -4)), 1, Steel);
    }
}
