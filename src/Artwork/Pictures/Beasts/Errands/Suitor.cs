using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A frog with a crown who has waited for his kiss long enough. The roses have, too.</summary>
internal static class Suitor
{
    public static readonly Errand Errand = new(157.6f, AddBody) { Belt = 72, Core = (-70, 100) };

    private static readonly SKColor Velvet = SKColor.Parse("A8284E"), Ermine = SKColor.Parse("F6F0E6"), Lip = SKColor.Parse("E0507A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            [.. Mirror((31, -6), (65, 30), (73, 80), (84, 130), (84, 130), (62, 122), (48, 134), (30, 124), (6, 132))]), Velvet.Mix(Dusk, 0.3f));
        foreach (float side in Sides)
        {
            // Long legs, made for one leap.
            SKColor leg = coat.Own.Mix(Dusk, side > 0 ? 0.1f : 0.2f);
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
        // The other hand is on his heart.
        AddArm(layers, coat.Own.Mix(SKColors.White, 0.06f), new(-44, 26), new(-84, 62), new(-38, 62));
        AddHand(layers, new(-38, 62), -12, coat.Own);
        layers.Add(Curves.Closed([.. Mirror((0, 14), (31, 8), (47, 2), (61, 16), (51, 30), (25, 34), (4, 41))]), Ermine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-48, 16), (-30, 24), (-10, 30), (14, 30), (34, 23), (50, 16)])
            layers.Tint(Curves.Closed(new(x - 2, y - 3), new(x + 2, y - 3), new(x + 2.4f, y + 4), new(x, y + 7), new(x - 2.4f, y + 4)), Ink);
    }

    /// <summary>Nobody leaves before it is done.</summary>
    public static void DrawMood(SKCanvas canvas, SKColor coat)
    {
        DrawLids(canvas, coat);
        DrawLips(canvas);
    }

    private static void DrawLids(SKCanvas canvas, SKColor coat)
    {
        using var line = Brush.Solid(Ink).Line(1.8f);
        foreach (float side in Sides)
        {
            using var lid = Curves.Closed(
                P(side, 12, -29), P(side, 12, -29), P(side, 22, -33), P(side, 34, -38), P(side, 34, -38),
                P(side, 31, -44), P(side, 20, -45), P(side, 12, -39));
            using (var skin = Brush.Down(-45, -30, coat.Mix(SKColors.White, 0.2f), coat.Mix(Dusk, 0.16f)))
                canvas.DrawPath(lid, skin);
            using var edge = Curves.Open(P(side, 11, -28.6f), P(side, 22, -33), P(side, 34.6f, -38.4f));
            canvas.DrawPath(edge, line);
        }
    }

    private static void DrawLips(SKCanvas canvas)
    {
        canvas.Scale(0.8f, 0.8f, 1, 0);
        using var line = Brush.Solid(Ink).Line(2);
        using var low = Curves.Closed(P(-1, 20, -3), P(-1, 20, -3), P(1, 0, 2), P(1, 20, -3), P(1, 20, -3), P(1, 15, 12), P(1, 0, 17), P(-1, 15, 12));
        using var top = Curves.Closed(
            P(-1, 21, -3), P(-1, 21, -3), P(-1, 14, -15), P(-1, 5, -18), P(1, 0, -12), P(1, 5, -18), P(1, 14, -15), P(1, 21, -3), P(1, 21, -3),
            P(1, 9, -1), P(1, 0, 2), P(-1, 9, -1));
        using var red = Brush.Down(-18, 17, Lip.Mix(Shade, 0.2f), Lip, Lip.Mix(SKColors.White, 0.12f), Lip.Mix(Shade, 0.5f));
        foreach (var lip in (SKPath[])[low, top])
        {
            canvas.DrawPath(lip, line);
            canvas.DrawPath(lip, red);
        }

        using (var fold = Brush.Solid(Lip.Mix(Shade, 0.7f)).Line(1))
            foreach (float x in (ReadOnlySpan<float>)[-10, -4, 4, 10])
            {
                canvas.DrawLine(1 + x, -4.6f, 1 + x * 1.15f, -9, fold);
                canvas.DrawLine(1 + x, 5, 1 + x * 1.1f, 10, fold);
            }

        using var shine = Brush.Solid(SKColors.White.Fade(0.7f));
        canvas.DrawOval(-8, -11.4f, 3.6f, 1.5f, shine);
        canvas.DrawOval(-6, 8.6f, 5, 1.7f, shine);
    }

    private static void AddArm(Layers layers, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist) =>
        layers.Add(Tail.Along((shoulder, 12), (elbow, 10), (wrist, 7)), coat);

    /// <summary>Four long fingers with round tips.</summary>
    private static void AddHand(Layers layers, SKPoint wrist, float way, SKColor coat)
    {
        var palm = Limb.From(wrist, way, 8);
        foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-70, 22), (-26, 28), (16, 28), (60, 22)])
        {
            var tip = Limb.From(palm, way + turn, length);
            layers.Add(Limb.Along((palm, 5.4f), (tip, 3.6f), (tip, 6.4f)), coat.Mix(SKColors.White, 0.08f), 0.9f);
        }

        layers.Add(Limb.Along((wrist, 7), (palm, 9)), coat.Mix(SKColors.White, 0.08f), 0);
    }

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
        SKColor stalk = SKColor.Parse("6A7A3A"), petal = SKColor.Parse("A83A52");
        foreach (var (bend, head, turn) in (ReadOnlySpan<(SKPoint, SKPoint, float)>)[
            (new(104, -62), new(118, -36), 150), (new(66, -68), new(52, -46), 210),
            (new(90, -80), new(101, -70), 130), (new(78, -84), new(73, -88), 10),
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
