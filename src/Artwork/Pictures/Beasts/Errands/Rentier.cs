using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A rat who lives on its means: a hat, an eyeglass, a cheese to lean on and a tenant who looks for the rent.</summary>
internal static class Rentier
{
    public static readonly Errand Errand = new(76, AddBody, AddBefore) { Core = (-68, 68) };

    private const float Low = 160;

    /// <summary>All below the head is rather small for it.</summary>
    private static readonly SKMatrix Build = SKMatrix.CreateScale(0.84f, 0.84f, 1, 16);

    private static readonly SKColor Cheese = SKColor.Parse("F4C648"), Jacket = SKColor.Parse("8A2A44"), Fur = SKColor.Parse("F4EEE6");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddCheese(layers);
        var place = layers.Place;
        layers.Place = place.PreConcat(Build);
        layers.Add(Curves.Closed(
            new(-14, 18), new(16, 18), new(34, 30), new(46, 54), new(50, 90), new(54, Low), new(54, Low), new(-52, Low), new(-52, Low),
            new(-48, 90), new(-44, 54), new(-32, 30)), Jacket);
        layers.Weave(Gold.Fade(0.5f), 10);
        layers.Add(Curves.Closed(new(-12, 26), new(14, 26), new(15, 60), new(8, 96), new(1, 104), new(-6, 96), new(-13, 60)),
            SKColor.Parse("E8B45A"));
        layers.Weave(Jacket.Fade(0.6f), 6);
        layers.Add(Curves.Closed(new(-9, 34), new(11, 34), new(10, 44), new(6, 62), new(1, 68), new(-4, 62), new(-8, 44)), SKColor.Parse("3F78A8"));
        layers.Add(Curves.Oval(1, 46, 3, 3.4f), Gold, 0.8f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed([
                P(side, 10, 20), P(side, 24, 20), P(side, 33, 34), .. Beasts.Fur.Tufts(P(side, 33, 42), P(side, 10, 104), 5, side * 4),
                P(side, 3, 106), P(side, 15, 62),
            ]), Fur);
        // A chain to a watch that is never late.
        foreach (float x in (ReadOnlySpan<float>)[-30, -25, -20, -15, -10])
            layers.Add(Curves.Oval(x, 106 + 4 * MathF.Sin((x + 30) * 0.16f), 2.6f, 2), Gold, 0.8f);
        layers.Place = place;
    }

    /// <summary>The hat, the eyeglass and both hands.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddHat(layers);
        layers.Cut(Curves.Oval(11.8f, 0, 8.6f, 8.6f), 3, Leather);
        layers.Cut(Curves.Oval(11.8f, 0, 8.6f, 8.6f), 1.7f, Gold.Mix(SKColors.White, 0.3f));
        layers.Cut(Curves.Open(new(19, 5), new(26, 20), new(22, 36)), 1.2f, Gold);
        var place = layers.Place;
        layers.Place = place.PreConcat(Build);
        AddArm(layers, new(-40, 46), new(-66, 70), new(-58, 40));
        // An open hand gets more.
        new PaintedHand(layers, new(-58, 42), new(-60, 34), 184, 1.7f, SKColor.Parse("E8A8A8"), null).Add(Hand.Flat, -90);
        foreach (float y in (ReadOnlySpan<float>)[24, 19, 14])
            layers.Add(Curves.Oval(-70 + y % 2, y, 11, 4.6f), Gold.Mix(SKColors.White, 0.1f));
        AddArm(layers, new(42, 46), new(62, 84), new(44, 92));
        new PaintedHand(layers, new(44, 92), new(36, 92), 180, 1.3f, SKColor.Parse("E8A8A8"), null).Add(Hand.Fist, 180);
        layers.Add(Limb.Along((new(33, 80), 3), (new(30, 140), 2.6f)), Ink.Mix(Steel, 0.2f));
        layers.Add(Curves.Oval(33, 77, 6.4f, 6.4f), Gold);
        if (layers.IsFramed)
            AddTenant(layers);
        layers.Place = place;
    }

    private static void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 13, 12, 10, 10, 8), Jacket, joint: shoulder);
        float ahead = Limb.Direction(elbow, wrist);
        layers.Add(Limb.Along((Limb.From(wrist, ahead + 90, 8), 4.4f), (Limb.From(wrist, ahead - 90, 8), 4.4f)), Fur);
    }

    private static void AddHat(Layers layers)
    {
        var felt = Ink.Mix(Steel, 0.28f);
        layers.Add(Curves.Closed(new(-8, -18), new(-8, -18), new(-10, -46), new(-10, -46), new(3, -49), new(16, -46), new(16, -46), new(14, -18),
            new(14, -18), new(3, -15)), felt);
        layers.Polish(0.25f);
        layers.Trim(Curves.Open(new(-12, -23), new(3, -20), new(18, -23)), 5, Red);
        layers.Add(Curves.Closed(new(-17, -20), new(-17, -20), new(-8, -17), new(3, -15), new(14, -17), new(23, -20), new(23, -20), new(14, -11),
            new(3, -9), new(-8, -11)), felt.Mix(SKColors.White, 0.08f));
    }

    /// <summary>As round as a halo.</summary>
    private static void AddCheese(Layers layers)
    {
        layers.Add(Curves.Oval(2, 17, 68, 68), Red);
        layers.Add(Curves.Oval(1, 16, 62, 62), Cheese, 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-46, -2, 8), (-30, -30, 6), (44, -14, 9), (30, -34, 5), (52, 22, 6), (-54, 24, 5), (16, -42, 4), (-14, -44, 5),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.9f), Cheese.Mix(Wood, 0.55f), 0.8f);
    }

    private static void AddTenant(Layers layers)
    {
        foreach (var (x, high) in (ReadOnlySpan<(float, int)>)[(-58, 7), (-42, 4)])
            for (int i = 0; i < high; i++)
            {
                layers.Add(Curves.Oval(x + i % 2, Low - 4 - i * 5.4f, 9, 4.4f), Gold.Mix(Dusk, 0.1f), 0.9f);
                layers.Tint(Curves.Oval(x + i % 2, Low - 5.4f - i * 5.4f, 7, 2.4f), Gold.Mix(SKColors.White, 0.3f));
            }

        new Guest(layers, new(58, 122), 1.35f, 12).Add(isLost: true);
        layers.Add(Curves.Closed(new(38, 112), new(38, 112), new(34, 136), new(40, 170), new(40, 170), new(76, 170), new(76, 170), new(82, 136),
            new(78, 112), new(78, 112)), Wood);
        foreach (float y in (ReadOnlySpan<float>)[119, 144])
            layers.Trim(Curves.Open(new(32, y), new(58, y + 3), new(84, y)), 4, Iron);
    }
}
