using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A frog with a crown who sulks, for nobody wants to kiss him. The roses have waited as long as he has.</summary>
internal static class Suitor
{
    public static readonly Errand Errand = new(157.6f, AddBody) { Belt = 72, Core = (-70, 100) };

    private static readonly SKColor Velvet = SKColor.Parse("A8284E"), Ermine = SKColor.Parse("F6F0E6");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            [.. Mirror((31, -6), (65, 30), (73, 80), (84, 130), (84, 130), (62, 122), (48, 134), (30, 124), (6, 132))]), Velvet.Mix(Dusk, 0.3f));
        foreach (float side in Sides)
        {
            // Long legs, made for one leap.
            var leg = coat.Own.Mix(Dusk, side > 0 ? 0.1f : 0.2f);
            AddFoot(layers, P(side, 38, 142), side, leg);
            layers.Add(Tail.Along(
                (P(side, 18, 94), 19), (P(side, 60, 74), 17), (P(side, 68, 96), 12), (P(side, 40, 126), 8), (P(side, 38, 141), 6.6f)), leg);
            layers.Cut(Curves.Open(P(side, 34, 100), P(side, 48, 96), P(side, 55, 102)), 1.1f);
        }

        layers.Add(Curves.Closed([.. Mirror((14, -10), (40, 2), (42, 34), (48, 74), (36, 106), (10, 112))]), coat.Own.Mix(Dusk, 0.04f));
        layers.Tint(Curves.Closed([.. Mirror((18, 6), (26, 34), (35, 74), (20, 116))]), coat.Pale);
        foreach (float y in (ReadOnlySpan<float>)[54, 72, 90])
            layers.Cut(Curves.Open(P(-1, 20, y), P(1, 0, y + 5), P(1, 20, y)), 0.8f, coat.Pale.Mix(Dusk, 0.35f));
        AddRoses(layers);
        AddArm(layers, coat.Own, new(42, 22), new(86, 40), new(82, -2));
        Fist.Add(layers, new(82, -3), new(81, -14), -84, -94, 1.8f, coat.Own.Mix(SKColors.White, 0.04f));
        AddIdleArm(layers, coat.Own.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Closed([.. Mirror((0, 14), (31, 8), (47, 2), (61, 16), (51, 30), (25, 34), (4, 41))]), Ermine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-48, 16), (-30, 24), (-10, 30), (14, 30), (34, 23), (50, 16)])
            layers.Tint(Curves.Closed(new(x - 2, y - 3), new(x + 2, y - 3), new(x + 2.4f, y + 4), new(x, y + 7), new(x - 2.4f, y + 4)), Ink);
    }

    /// <summary>The other one has given up too, and hangs over a knee.</summary>
    private static void AddIdleArm(Layers layers, SKColor skin)
    {
        var wrist = new SKPoint(-66, 80);
        layers.Add(Limb.Arm(new(-48, 20), new(-80, 50), wrist, 12, 11, 9.6f, 8.6f, 6), skin);
        using var moved = layers.Move(wrist, -4, 1.1f);
        layers.Add(Limb.Along((new(6, 2), 3.4f), (new(13, 13), 3.2f)), skin, 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-8.4f, 24), (7.6f, 26), (-3.2f, 28), (2.4f, 29)])
            layers.Add(Limb.Along((new(x * 0.8f, 12), 3), (new(x, y), 3.2f)), skin, 0.9f);
        layers.Add(Curves.Closed(new(-6, -2), new(-10, 10), new(-7, 17), new(0, 18), new(7, 17), new(9, 10), new(6, -2)), skin, 0.9f);
        layers.Add(Limb.Along((new(-1, -4), 5), (new(0, 0), 5.4f)), skin.Mix(Dusk, 0.03f), 0);
    }

    /// <summary>Heavy lids, and a lower lip that says why.</summary>
    public static void DrawMood(SKCanvas canvas, SKColor coat)
    {
        using SKPaint line = Brush.Solid(Ink).Line(1.8f), mouth = Brush.Solid(Ink).Line(2.4f);
        foreach (float side in Sides)
        {
            using var lid = Curves.Closed(
                P(side, 11, -35), P(side, 11, -35), P(side, 22, -34), P(side, 35, -28), P(side, 35, -28),
                P(side, 36, -40), P(side, 23, -46), P(side, 11, -41));
            using (var skin = Brush.Down(-45, -30, coat.Mix(SKColors.White, 0.2f), coat.Mix(Dusk, 0.16f)))
                canvas.DrawPath(lid, skin);
            using var edge = Curves.Open(P(side, 10.4f, -35.4f), P(side, 22, -34), P(side, 35.4f, -27.6f));
            canvas.DrawPath(edge, line);
        }

        using SKPath lips = Curves.Open(P(-1, 23, 7), P(-1, 13, -3), P(1, 0, -4), P(1, 13, -3), P(1, 23, 7)),
            low = Curves.Open(P(-1, 8, 8), P(1, 0, 3), P(1, 8, 8));
        canvas.DrawPath(lips, mouth);
        canvas.DrawPath(low, line);
    }

    private static void AddArm(Layers layers, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist) =>
        layers.Add(Tail.Along((shoulder, 12), (elbow, 10), (wrist, 7)), coat);

    private static void AddFoot(Layers layers, SKPoint heel, float side, SKColor coat)
    {
        SKPoint At(float x, float y) => heel + new SKPoint(side * x, y);
        layers.Add(Curves.Closed(
            At(-10, 0), At(-16, 12), At(-16, 12), At(-2, 9), At(8, 14), At(8, 14), At(18, 8), At(34, 10), At(34, 10), At(14, -4)), coat);
        foreach (var tip in (ReadOnlySpan<SKPoint>)[new(-16, 11), new(8, 13), new(33, 9)])
            layers.Add(Limb.Along((At(0, 0), 4), (At(tip.X, tip.Y), 2.6f), (At(tip.X, tip.Y), 4.4f)), coat.Mix(SKColors.White, 0.1f), 0.9f);
    }

    private static void AddRoses(Layers layers)
    {
        SKColor stalk = SKColor.Parse("7C7A3E"), petal = SKColor.Parse("9A5450");
        foreach (var (bend, head, turn) in (ReadOnlySpan<(SKPoint, SKPoint, float)>)[
            (new(104, -62), new(118, -36), 150), (new(66, -68), new(52, -46), 210),
            (new(90, -80), new(101, -70), 130), (new(76, -90), new(65, -82), 220),
        ])
        {
            layers.Add(Tail.Along((new(80, 20), 1.8f), (new(85, -30), 1.8f), (bend, 1.7f), (head, 1.5f)), stalk, 0.9f);
            using var moved = layers.Move(head, turn);
            foreach (float side in Sides)
                layers.Add(Curves.Closed(new(0, 6), new(side * 9, 4), new(side * 13, -4), new(side * 13, -4), new(side * 4, 0)), stalk, 0.8f);
            layers.Add(Curves.Closed(new(-11, -7), new(-10, 3), new(0, 8), new(10, 3), new(11, -7), new(5, -14), new(-5, -14)), petal);
            layers.Cut(Curves.Open(new(-9, -8), new(-4, 2), new(6, 1), new(9, -8)), 1.1f, petal.Mix(Ink, 0.6f));
            layers.Cut(Curves.Open(new(-5, -8), new(-2, -2), new(4, -4), new(4, -10), new(-1, -11), new(-1, -7)), 1.1f, petal.Mix(Ink, 0.6f));
        }

        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(116, 2), (106, 28), (58, -18)])
            layers.Add(Curves.Closed(new(x - 5, y), new(x, y - 4), new(x + 6, y + 1), new(x, y + 3)), petal, 0.8f);
    }
}
