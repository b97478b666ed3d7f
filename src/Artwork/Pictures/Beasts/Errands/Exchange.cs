using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>All that a customer had, against a feather. One finger of the shopkeeper helps a little.</summary>
internal static class Exchange
{
    public static readonly Errand Errand = new(130, null, AddBefore) { AddOnChest = AddNemes, Core = (-80, 80) };

    private const float Table = 118;

    private static readonly SKColor Bright = SKColor.Parse("F8D060");

    /// <summary>The striped cloth of those who have weighed things for long, and their collar.</summary>
    private static void AddNemes(Layers layers, Coat coat)
    {
        var stripe = SKColor.Parse("3E78C0");
        layers.Add(Curves.Closed(
            new(-12, -32), new(14, -32), new(30, -20), new(36, 10), new(40, 50), new(36, 56), new(20, 54),
            new(14, 20), new(-12, 20), new(-18, 54), new(-36, 56), new(-40, 50), new(-35, 10), new(-29, -20)), Gold);
        for (float y = -26; y < 58; y += 9)
            layers.Tint(Curves.Closed(new(-50, y + 5), new(0, y), new(50, y + 5), new(50, y + 9), new(0, y + 4), new(-50, y + 9)), stripe);
        layers.Add(Curves.Closed(new(-14, 38), new(16, 38), new(22, 48), new(18, 60), new(0, 64), new(-17, 60), new(-20, 48)), Gold);
        foreach (float y in (ReadOnlySpan<float>)[44, 51])
            layers.Cut(Curves.Open(new(-20, y - 2), new(0, y + 4), new(21, y - 2)), 1, stripe);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        var skin = coat.Own.Mix(SKColors.White, 0.08f);
        layers.Add(Limb.Arm(new(-38, 60), new(-56, 98), new(-46, 134), 14, 12, 10, 9, 7), skin, joint: new(-32, 56));
        layers.Add(Limb.Arm(new(38, 60), new(72, 86), new(64, 58), 14, 12, 10, 9, 7), skin, joint: new(32, 56));
        layers.Add(Limb.Along((new(59, 63), 3), (new(73, 60), 3)), Gold);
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
        new PaintedHand(layers, new(63, 56), new(57, 54), 122, 1.2f, skin.Mix(SKColors.White, 0.12f), null).Add(Hand.Pointing, 200);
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
