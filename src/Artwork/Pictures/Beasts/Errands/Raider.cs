using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody who has dug up a treasure, and truffles. His report knows nothing of either.</summary>
internal static class Raider
{
    public static readonly Errand Errand = new(66, null, AddBefore) { AddOnChest = AddNapkin, Belt = 86, Core = (-74, 78) };

    private const float Low = 132;

    private static readonly SKColor Truffle = SKColor.Parse("6A4630"), Earth = SKColor.Parse("7A5236");

    /// <summary>Below the chin.</summary>
    private static void AddNapkin(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-30, 24), new(32, 24), new(34, 38), new(26, 56), new(4, 78), new(4, 78), new(-20, 58), new(-30, 40)),
            Linen.Mix(SKColors.White, 0.4f));
        foreach (float x in (ReadOnlySpan<float>)[-18, 2, 22])
        {
            layers.Tint(Polygon.Of([new(x - 2, 20), new(x + 2, 20), new(x + 2, 90), new(x - 2, 90)]), Red.Fade(0.8f));
            layers.Tint(Polygon.Of([new(-40, x + 34), new(40, x + 34), new(40, x + 38), new(-40, x + 38)]), Red.Fade(0.8f));
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        layers.Add(Limb.Along((new(-56, 58), 2.6f), (new(-57, 10), 2)), Steel);
        AddTruffle(layers, new(-57, -8));
        AddTrotter(layers, -1, coat.Own, coat.Dark);
        AddReport(layers, new(56, 2));
        AddTrotter(layers, 1, coat.Own, coat.Dark);
        if (layers.IsFramed)
            AddPit(layers);
    }

    /// <summary>Found: no gold, no truffles.</summary>
    private static void AddReport(Layers layers, SKPoint middle)
    {
        using var moved = layers.Move(middle, 5);
        layers.Add(Polygon.Of([new(-21, -32), new(21, -32), new(21, 30), new(-21, 30)]), Wood);
        layers.Add(Polygon.Of([new(-17, -27), new(17, -27), new(17, 27), new(-17, 27)]), Linen.Mix(SKColors.White, 0.5f), 0.8f);
        layers.Add(Curves.Oval(-7, -13, 6.4f, 6.4f), Gold, 0.9f);
        layers.Cut(Curves.Oval(-7, -13, 3.6f, 3.6f), 0.9f);
        layers.Add(Curves.Closed(new(-14, 8), new(-13, 0), new(-6, -2), new(0, 3), new(-1, 11), new(-8, 13)), Truffle, 0.9f);
        layers.Tint(Curves.Oval(-5, 6, 3.4f, 3.6f), Truffle.Mix(Linen, 0.45f));
        foreach (float y in (ReadOnlySpan<float>)[-13, 6])
        {
            foreach (float lean in (ReadOnlySpan<float>)[-1, 1])
                layers.Cut(Curves.Open(new(5, y - lean * 5), new(14, y + lean * 5)), 2.6f, Red);
        }

        layers.Add(Limb.Along((new(-7, -31), 3), (new(7, -31), 3)), Steel);
    }

    /// <summary>With something between its toes.</summary>
    private static void AddTrotter(Layers layers, float side, SKColor coat, SKColor hoof)
    {
        layers.Add(Tail.Along((new(side * 40, 76), 11), (new(side * 60, 70), 12), (new(side * 57, 46), 9)), coat, joint: new(side * 40, 76));
        foreach (float toe in Halves.Sides)
        {
            SKPoint At(float x, float y) => new(side * 57 + toe * x, y);
            layers.Add(Curves.Closed(At(0.6f, 48), At(11, 48), At(12, 36), At(7, 24), At(2, 24), At(0.6f, 34)), hoof);
        }
    }

    /// <summary>On the tines of a fork, cut open so that all see how good it is.</summary>
    private static void AddTruffle(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        foreach (float tine in (ReadOnlySpan<float>)[-8, 0, 8])
            layers.Add(Limb.Along((At(0, 22), 2), (At(tine, 14), 1.8f), (At(tine, -21), 1.1f)), Steel, 0.9f);
        layers.Add(Curves.Closed(
            At(-15, 10), At(-19, 2), At(-14, -5), At(-12, -13), At(-3, -12), At(4, -16), At(12, -11), At(13, -3), At(18, 4), At(12, 12), At(3, 11),
            At(-6, 15)), Truffle);
        layers.Add(Curves.Closed(At(-4, 9), At(-6, 0), At(0, -8), At(9, -9), At(13, 0), At(8, 9)), Truffle.Mix(Linen, 0.45f), 0.9f);
        layers.Cut(Curves.Open(At(-3, 4), At(2, 0), At(1, -4), At(7, -6)), 1.2f, Linen);
        layers.Cut(Curves.Open(At(2, 7), At(5, 2), At(11, 1)), 1.2f, Linen);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-12, 3), (-8, -8), (-9, 10)])
            layers.Cut(Curves.Open(At(x - 3, y + 1), At(x, y - 2), At(x + 3, y + 1)), 1.2f, Truffle.Mix(Ink, 0.6f));
    }

    /// <summary>Left in the ground before him, so low that a plate hides all of it.</summary>
    private static void AddSpade(Layers layers)
    {
        using var moved = layers.Move(new(-58, 140), -8);
        layers.Add(Limb.Along((new(0, 0), 2.4f), (new(0, -40), 2.4f)), Wood);
        layers.Add(Limb.Along((new(-8, -41), 2.8f), (new(8, -41), 2.8f)), Wood);
        layers.Add(Polygon.Of([new(-11, -16), new(11, -16), new(10, 10), new(-10, 10)]), Steel);
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(
            new(-32, 10), new(-14, 2), new(-8, -5), new(2, 0), new(9, -4), new(18, 4), new(34, 14), new(0, 14)),
            Earth.Mix(Linen, 0.1f));
    }

    /// <summary>What he came for, officially.</summary>
    private static void AddPit(Layers layers)
    {
        layers.Add(Curves.Closed(new(14, 92), new(14, 92), new(16, 70), new(42, 64), new(68, 70), new(70, 92), new(70, 92)), Wood);
        layers.Add(Curves.Closed(new(20, 94), new(24, 84), new(34, 80), new(44, 76), new(56, 81), new(62, 86), new(66, 94)), Gold);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(30, 88), (42, 83), (54, 87), (12, 118), (-4, 123)])
            layers.Add(Curves.Oval(x, y, 5.4f, 4.4f), Gold.Mix(SKColors.White, 0.2f), 0.8f);
        layers.Add(Polygon.Of([new(12, 92), new(72, 92), new(70, Low), new(14, Low)]), Wood.Mix(SKColors.White, 0.1f));
        layers.Trim(Curves.Open(new(10, 94), new(74, 94)), 5, Gold);
        layers.Add(Polygon.Of([new(36, 92), new(48, 92), new(48, 104), new(42, 108), new(36, 104)]), Gold);
        layers.Add(Curves.Closed(
            new(-100, 108), new(-70, 96), new(-44, 104), new(-20, 112), new(10, 118), new(40, 114), new(66, 120), new(100, 110), new(110, Low + 30),
            new(-110, Low + 30)), Earth);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-52, 114, 5), (-26, 124, 3.6f), (22, 126, 4.6f), (56, 128, 3)])
            layers.Add(Curves.Oval(x, y, size, size * 0.7f), Earth.Mix(Linen, 0.4f), 0.8f);
        layers.Add(Curves.Oval(-8, 117, 6, 4.6f), Gold.Mix(SKColors.White, 0.2f), 0.8f);
        AddSpade(layers);
    }
}
