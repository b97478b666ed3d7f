using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A rat of independent means: rent, keys, a cheese to lean on and a tenant who looks for the next coin.</summary>
internal static class Rentier
{
    public static readonly Errand Errand = new(76, AddBody, AddBefore) { Core = (-68, 68) };

    private const float Low = 160;

    /// <summary>All below the head is rather small for it.</summary>
    private static readonly SKMatrix Build = SKMatrix.CreateScale(0.84f, 0.84f, 1, 16);

    private static readonly SKColor Cheese = SKColor.Parse("F4C648"), Jacket = SKColor.Parse("8A2A44"), Fur = SKColor.Parse("F4EEE6"),
        Felt = SKColor.Parse("3F5C9A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddCheese(layers);
        using var moved = layers.Transform(Build);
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
    }

    /// <summary>The hat and both hands: what is paid, and what for.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddHat(layers);
        using var moved = layers.Transform(Build);
        var skin = SKColor.Parse("E8A8A8");
        AddArm(layers, new(-40, 46), new(-66, 74), new(-58, 48));
        foreach (float y in (ReadOnlySpan<float>)[32, 26, 20, 14])
            layers.Add(Curves.Oval(-57 + y % 4, y, 12, 5), Gold.Mix(SKColors.White, 0.1f));
        Paw.Add(layers, new(-57, 40), -90, 1.3f, skin);
        AddArm(layers, new(42, 46), new(68, 70), new(58, 42));
        using (layers.Move(new(57, 28)))
            Chattels.AddKeys(layers);
        Paw.Add(layers, new(57, 33), -90, 1.3f, skin);
        if (layers.IsFramed)
            AddTenant(layers);
    }

    private static void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 13, 12, 10, 10, 8), Jacket, joint: shoulder);
        float ahead = Limb.Direction(elbow, wrist);
        layers.Add(Limb.Along((Limb.From(wrist, ahead + 90, 8), 4.4f), (Limb.From(wrist, ahead - 90, 8), 4.4f)), Fur);
    }

    /// <summary>A wide one with a plume, as worn by those who needn't carry anything through doors.</summary>
    private static void AddHat(Layers layers)
    {
        using var moved = layers.Move(new(2, -23), -9, 0.8f);
        layers.Add(Curves.Closed(new(-16, 0), new(-16, 0), new(-17, -18), new(0, -24), new(17, -18), new(16, 0), new(16, 0)), Felt);
        layers.Trim(Curves.Open(new(-19, -5), new(0, -1), new(19, -5)), 5, Gold);
        layers.Add(Curves.Closed(new(-42, -10), new(-20, -2), new(0, 1), new(20, -2), new(42, -10), new(34, 6), new(0, 11), new(-34, 6)),
            Felt.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed(
            new(13, -4), new(21, -20), new(10, -38), new(-14, -46), new(-44, -36), new(-52, -22), new(-52, -22), new(-34, -27), new(-10, -27),
            new(6, -18)), Fur);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(8, -28), new(14, -33)), (new(-8, -35), new(-8, -43)), (new(-26, -34), new(-30, -40)),
        ])
            layers.Cut(Curves.Open(from, to), 1, Fur.Mix(Dusk, 0.5f));
        layers.Cut(Curves.Open(new(13, -8), new(8, -27), new(-14, -36), new(-44, -27)), 1, Fur.Mix(Dusk, 0.5f));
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
        {
            for (int i = 0; i < high; i++)
            {
                layers.Add(Curves.Oval(x + i % 2, Low - 4 - i * 5.4f, 9, 4.4f), Gold.Mix(Dusk, 0.1f), 0.9f);
                layers.Tint(Curves.Oval(x + i % 2, Low - 5.4f - i * 5.4f, 7, 2.4f), Gold.Mix(SKColors.White, 0.3f));
            }
        }

        new Guest(layers, new(58, 122), 1.35f, 12).Add(isLost: true);
        layers.Add(Curves.Closed(new(38, 112), new(38, 112), new(34, 136), new(40, 170), new(40, 170), new(76, 170), new(76, 170), new(82, 136),
            new(78, 112), new(78, 112)), Wood);
        foreach (float y in (ReadOnlySpan<float>)[119, 144])
            layers.Trim(Curves.Open(new(32, y), new(58, y + 3), new(84, y)), 4, Iron);
    }
}
