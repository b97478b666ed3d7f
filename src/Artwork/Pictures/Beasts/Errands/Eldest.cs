using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>All of an old dragon that sits like a cat, with the first lamp in its claws. It has just blown it out, again.</summary>
internal static class Eldest
{
    private static readonly SKMatrix Head = SKMatrix.CreateRotationDegrees(9, -14, 6).PreConcat(SKMatrix.CreateScale(1.42f, 1.42f, -14, 6));

    /// <summary>The head is larger than those of young ones.</summary>
    public static readonly Errand Errand = new(194, AddBody, AddBefore)
    {
        Bust = 96, Core = (-74, 112), Head = Head, DrawFeatures = DrawSmoke,
    };

    private static readonly SKColor Hair = SKColor.Parse("F4F0F6");

    private static readonly SKPoint Lamp = new(102, 30);

    /// <summary>Behind the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddSpikes(layers, coat.Own.Mix(Horn, 0.5f));
        AddArm(layers, coat.Own.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-6, -18), new(-34, -10), new(-46, 14), new(-38, 42), new(-44, 62), new(-78, 88), new(-98, 126), new(-92, 162), new(-40, 170),
            new(8, 164), new(30, 136), new(36, 106), new(24, 78), new(2, 58), new(-6, 38), new(4, 18), new(8, -4)), coat.Own);
        Scales.Lay(layers, new SKRect(-108, -10, 44, 172), 8);
        AddBelly(layers, coat.Pale);
        layers.Tint(Curves.Closed(new(-50, 8), new(26, 14), new(20, 40), new(-14, 46), new(-44, 32)), Dusk.Fade(0.4f));
    }

    /// <summary>Legs and tail.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        // The haunch, then the foreleg on which it leans.
        layers.Add(Curves.Closed(new(-92, 112), new(-62, 96), new(-34, 112), new(-30, 142), new(-46, 166), new(-84, 166), new(-102, 142)),
            coat.Own.Mix(SKColors.White, 0.05f));
        Scales.Lay(layers, new SKRect(-100, 100, -30, 168), 8);
        Wyrm.AddPaw(layers, new(-34, 166), 1.1f, coat.Own);
        layers.Add(Limb.Arm(new(-8, 92), new(-8, 130), new(0, 162), 21, 19, 14, 13, 9), coat.Own.Mix(SKColors.White, 0.08f), joint: new(-10, 84));
        Scales.Lay(layers, new SKRect(-30, 84, 20, 160), 7, 0.8f);
        Wyrm.AddPaw(layers, new(3, 166), 1.25f, coat.Own.Mix(SKColors.White, 0.08f));
        layers.Add(Tail.Along(
            (new(-86, 156), 13), (new(-102, 170), 12), (new(-80, 183), 11), (new(-36, 187), 9.6f), (new(16, 187), 8), (new(56, 182), 6),
            (new(76, 168), 4),
            (new(79, 154), 2)), coat.Own.Mix(Dusk, 0.08f));
        layers.Add(Curves.Closed(new(77, 160), new(69, 154), new(63, 138), new(63, 138), new(77, 142), new(85, 124), new(85, 124), new(91, 144),
            new(87, 156)),
            Horn.Mix(coat.Own, 0.4f));
        AddFoldedWing(layers, coat);
        AddBeard(layers);
        using var moved = layers.Transform(Head);
        AddRamsHorn(layers);
        AddBrow(layers);
    }

    /// <summary>It hasn't flown for a long time.</summary>
    private static void AddFoldedWing(Layers layers, Coat coat)
    {
        SKPoint shoulder = new(-30, 74), wrist = new(-92, -22);
        ReadOnlySpan<SKPoint> tips = [new(-136, 140), new(-108, 146), new(-76, 138)];
        layers.Add(Curves.Closed(
            shoulder, wrist, wrist, new(-130, 60), tips[0], tips[0], new(-118, 128), tips[1], tips[1], new(-90, 124), tips[2], tips[2],
            new(-48, 104)), coat.Dark);
        foreach (var tip in tips)
            layers.Add(Tail.Along((wrist, 3.6f), (Limb.Towards(wrist, tip, 0.5f) + new SKPoint(-5, 0), 2.6f), (tip, 0.6f)),
                coat.Own.Mix(Dusk, 0.16f), 0.8f);
        layers.Add(Limb.Along((shoulder, 9), (wrist, 5)), coat.Own.Mix(Dusk, 0.1f));
        layers.Add(Tail.Along((wrist, 5), (new(-100, -36), 3.4f), (new(-96, -52), 0.5f)), Horn, 0.9f);
    }

    /// <summary>As long as its memory.</summary>
    private static void AddBeard(Layers layers)
    {
        foreach (var (x, length, shade) in (ReadOnlySpan<(float, float, float)>)[(-2, 58, 0.12f), (34, 66, 0.1f), (8, 92, 0.05f), (22, 104, 0)])
            layers.Add(Tail.Along(
                (new(x, 38), 9), (new(x + 6, 38 + length * 0.35f), 9), (new(x - 2, 38 + length * 0.7f), 6), (new(x + 8, 38 + length), 0.6f)),
                Hair.Mix(Dusk, shade), 0.9f);
    }

    private static void AddRamsHorn(Layers layers)
    {
        layers.Add(Tail.Along(
            (new(-8, -12), 7.4f), (new(-20, -28), 7.6f), (new(-40, -28), 7), (new(-50, -10), 6), (new(-42, 6), 5), (new(-28, 4), 3.6f),
            (new(-26, -8), 2), (new(-32, -12), 0.6f)), Horn);
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (-14, -21, 150), (-24, -30, 100), (-35, -31, 75), (-45, -23, 35), (-50, -11, 5),
        ])
            layers.Cut(Curves.Open(Limb.From(new(x, y), way, 6), Limb.From(new(x, y), way, -6)), 0.8f);
    }

    private static void AddBrow(Layers layers) => layers.Add(
        Curves.Closed([new(-10, -14), new(2, -20), new(16, -14), .. Fur.Tufts(new(25, -8), new(-10, -8), 5, 5)]), Hair, 0.8f);

    /// <summary>What is left of the flame.</summary>
    private static void DrawSmoke(SKCanvas canvas)
    {
        foreach (var (aside, width, strength) in (ReadOnlySpan<(float, float, float)>)[(0, 6, 0.45f), (1.4f, 2.6f, 0.85f)])
        {
            using (var wisp = Curves.Open(
                Lamp + new SKPoint(aside, -10), Lamp + new SKPoint(aside + 8, -24), Lamp + new SKPoint(aside - 6, -40),
                Lamp + new SKPoint(aside + 10, -58),
                Lamp + new SKPoint(aside, -76), Lamp + new SKPoint(aside + 6, -96)))
            using (var smoke = Brush.Solid(SKColor.Parse("E6E0F0").Fade(strength)).Line(width))
                canvas.DrawPath(wisp, smoke);
        }
    }

    private static void AddBelly(Layers layers, SKColor pale)
    {
        layers.Add(Curves.Closed(
            new(0, 16), new(-14, 36), new(-8, 58), new(10, 80), new(18, 108), new(12, 140), new(-4, 164), new(14, 164), new(32, 136), new(38, 106),
            new(26, 77), new(4, 57), new(-4, 38), new(6, 20)), pale, 0.8f);
        foreach (var (x, y, half) in (ReadOnlySpan<(float, float, float)>)[
            (-7, 32, 6), (-8, 41, 6), (-5, 50, 7), (0, 59, 8), (7, 67, 9), (14, 76, 10), (20, 86, 11), (25, 97, 11), (27, 108, 11), (26, 119, 11),
            (23, 131, 11), (17, 143, 11), (9, 154, 11),
        ])
            layers.Cut(Curves.Open(new(x - half, y - 2), new(x, y + 2), new(x + half, y - 3)), 0.9f);
    }

    private static void AddSpikes(Layers layers, SKColor colour)
    {
        SKPoint[] back = [new(-32, -8), new(-43, 10), new(-41, 34), new(-44, 56), new(-70, 78), new(-88, 102), new(-97, 128), new(-95, 150)];
        for (int i = 0; i < back.Length - 1; i++)
        {
            var tip = Limb.From(Limb.Towards(back[i], back[i + 1], 0.4f), Limb.Direction(back[i], back[i + 1]) + 70, 17);
            layers.Add(Curves.Closed(back[i], back[i], tip, tip, back[i + 1], back[i + 1], back[i] + new SKPoint(16, 10)), colour);
        }
    }

    /// <summary>Three claws are enough for it.</summary>
    private static void AddArm(Layers layers, SKColor coat)
    {
        layers.Add(Limb.Arm(new(16, 98), new(62, 122), new(92, 84), 18, 15, 11, 11, 8), coat, joint: new(14, 94));
        AddClaw(new(82, 70), -120);
        AddLamp(layers);
        layers.Add(Limb.Along((new(93, 84), 9), (new(98, 76), 9)), coat);
        AddClaw(new(94, 66), -84);
        AddClaw(new(109, 68), -52);

        void AddClaw(SKPoint joint, float way)
        {
            layers.Add(Limb.Along((new(97, 78), 5), (joint, 4)), coat, 0.9f);
            layers.Add(Tail.Along((joint, 3.4f), (Limb.From(joint, way, 7), 2.6f), (Limb.From(joint, way - 14, 14), 0.6f)), Horn, 0.9f);
        }
    }

    private static void AddLamp(Layers layers)
    {
        SKPoint At(float x, float y) => Lamp + new SKPoint(x, y);
        layers.Add(Tail.Along((At(-9, 2), 1.4f), (At(-7, -14), 1.4f), (At(0, -18), 1.4f), (At(7, -14), 1.4f), (At(9, 2), 1.4f)), Gold, 0.9f);
        layers.Add(Polygon.Of([At(-4, -9), At(4, -9), At(15, 4), At(-15, 4)]), Gold);
        layers.Add(Polygon.Of([At(-11, 4), At(11, 4), At(13, 30), At(-13, 30)]), SKColor.Parse("7A88A8"));
        layers.Tint(Polygon.Of([At(-8, 6), At(-3, 6), At(-7, 28), At(-11, 28)]), SKColors.White.Fade(0.5f));
        layers.Add(Limb.Along((At(1, 29), 2.2f), (At(1, 19), 1.2f)), Ink, 0);
        foreach (float x in (ReadOnlySpan<float>)[-12, 12])
            layers.Add(Limb.Along((At(x * 0.9f, 4), 1.6f), (At(x * 1.05f, 30), 1.6f)), Gold, 0.8f);
        layers.Add(Polygon.Of([At(-17, 29), At(17, 29), At(13, 38), At(-13, 38)]), Gold);
    }
}
