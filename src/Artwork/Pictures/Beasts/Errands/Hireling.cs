using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A scarecrow without crows, who has climbed down from his stake to look for work: with a tie, a briefcase and a pitchfork.</summary>
internal static class Hireling
{
    public static readonly Errand Errand = new(198, AddBody) { Belt = 106, Core = (-66, 100) };

    private static readonly SKColor Glove = SKColor.Parse("8E5E3C"), Hay = SKColor.Parse("E0B850");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        var jacket = coat.Dark.Mix(SKColors.White, 0.16f);
        AddLegs(layers);
        AddCase(layers, new(-66, 116));
        AddJacket(layers, jacket);
        AddArm(layers, jacket, new(-34, 54), new(-74, 72), new(-66, 104), new(-66, 114), 0);
        AddFork(layers);
        AddArm(layers, jacket.Mix(SKColors.White, 0.06f), new(36, 54), new(80, 62), new(83, 28), new(83, 17), -84);
        Fur.Hang(layers, coat.Seed, 42, 30, 9, Hay);
    }

    private static void AddLegs(Layers layers)
    {
        var trousers = SKColor.Parse("7A5A48");
        foreach (var (hip, knee, heel) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-13, 110), new(-36, 138), new(-30, 172)), (new(15, 110), new(42, 134), new(48, 170)),
        ])
        {
            float side = MathF.Sign(heel.X);
            SKPoint At(float x, float y) => heel + new SKPoint(side * x, y);
            for (int i = -2; i <= 2; i++)
                layers.Add(Limb.Along((At(0, -4), 2.6f), (At(i * 6, 8 - MathF.Abs(i)), 1)), Hay, 0.8f);
            layers.Add(Curves.Closed(
                At(-10, 5), At(9, 5), At(13, 13), At(32, 15), At(34, 26), At(34, 26), At(-11, 26), At(-11, 26)), SKColor.Parse("4A3230"));
            layers.Add(Tail.Along((hip, 12), (knee, 9.6f), (heel, 7.6f)), trousers.Mix(Dusk, side > 0 ? 0.06f : 0.2f));
            layers.Tint(Polygon.Of([At(-4, -44), At(20, -42), At(20, -29), At(-6, -31)]), Red.Mix(Wood, 0.4f));
        }
    }

    /// <summary>With a shirt and a tie.</summary>
    private static void AddJacket(Layers layers, SKColor jacket)
    {
        layers.Add(Curves.Closed(
        [
            new(-28, 36), new(30, 36), new(40, 56), new(34, 84), .. Fur.Tufts(new(46, 120), new(4, 124), 4, 9), new(2, 112),
            .. Fur.Tufts(new(-4, 124), new(-42, 118), 4, 9), new(-32, 84), new(-38, 56),
        ]), jacket);
        layers.Add(Curves.Closed(new(-17, 36), new(19, 36), new(14, 74), new(8, 98), new(2, 112), new(-5, 98), new(-12, 74)), Linen.Mix(Straw, 0.4f));
        layers.Add(Curves.Closed(new(-4, 46), new(6, 46), new(7, 54), new(11, 84), new(2, 98), new(2, 98), new(-7, 84), new(-4, 54)),
            SKColor.Parse("3E9C8C"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, 62), (5, 69), (-2, 76), (5, 83)])
            layers.Tint(Curves.Oval(x, y, 2, 2), Linen);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 14, 34), P(side, 30, 34), P(side, 28, 58), P(side, 10, 92), P(side, 10, 92), P(side, 16, 62)),
                jacket.Mix(SKColors.White, 0.12f), 0.9f);
        layers.Add(Polygon.Of([new(-32, 78), new(-16, 76), new(-15, 90), new(-31, 92)]), SKColor.Parse("B8503C"), 0.9f);
    }

    /// <param name="axis">The direction of what the hand holds.</param>
    private static void AddArm(Layers layers, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKPoint palm, float axis)
    {
        float way = Limb.Direction(elbow, wrist);
        for (int i = -3; i <= 3; i++)
            layers.Add(Limb.Along((wrist, 2.4f), (Limb.From(wrist, way + 180 + i * 34, 17), 0.9f)), Hay, 0.8f);
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 13, 12, 10, 10, 10), coat, joint: shoulder);
        for (int i = -2; i <= 2; i++)
            layers.Add(Limb.Along((Limb.From(wrist, way, -3), 2.4f), (Limb.From(Limb.From(wrist, way, 6), way + 90, i * 6), 1.2f)), Hay, 0.8f);
        Fist.Add(layers, Limb.From(wrist, way, 3), palm, axis, way, 1.6f, Glove);
    }

    private static void AddFork(Layers layers)
    {
        SKPoint end = new(76, 84), neck = new(88, -30);
        float way = Limb.Direction(end, neck);
        SKPoint At(float ahead, float across) => Limb.From(Limb.From(neck, way, ahead), way + 90, across);
        foreach (float x in (ReadOnlySpan<float>)[-15, 0, 15])
            layers.Add(Tail.Along((At(0, 0), 3), (At(6, x * 0.9f), 3), (At(20, x), 2.8f), (At(46, x), 0.6f)), Steel, 0.9f);
        layers.Add(Limb.Along((end, 3.6f), (At(3, 0), 3.6f)), Wood);
    }

    private static void AddCase(Layers layers, SKPoint grip)
    {
        SKPoint At(float x, float y) => grip + new SKPoint(x, y);
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-26, -12), (-18, -2), (20, 8), (27, 14), (-31, -16)])
            layers.Add(Limb.Along((At(x, 18), 1.8f), (At(x + lean, 2), 0.9f)), Hay, 0.8f);
        layers.Trim(Curves.Open(At(-9, 12), At(-9, 1), At(9, 1), At(9, 12)), 3, Leather);
        layers.Add(Curves.Closed(
            At(-34, 12), At(-34, 12), At(0, 10), At(34, 12), At(34, 12), At(36, 46), At(36, 46), At(0, 48), At(-36, 46), At(-36, 46)),
            Leather.Mix(Wood, 0.4f));
        layers.Cut(Curves.Open(At(-35, 24), At(0, 26), At(35, 24)), 1.3f);
        foreach (float x in (ReadOnlySpan<float>)[-18, 18])
            layers.Add(Polygon.Of([At(x - 4, 20), At(x + 4, 20), At(x + 4, 31), At(x - 4, 31)]), Gold, 0.8f);
    }
}
