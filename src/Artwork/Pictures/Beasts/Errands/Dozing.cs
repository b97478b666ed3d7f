using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody who hangs over a branch and sleeps. Below, they look for their enemy everywhere but there.</summary>
internal static class Dozing
{
    public static readonly Errand Errand = new(128, AddBody, AddBefore) { Belt = 84, Core = (-80, 62), Lean = 9 };

    private const float Low = 184;

    private static readonly SKColor Bark = SKColor.Parse("8A6448"), Leaf = SKColor.Parse("6FA25A"), Cap = SKColor.Parse("4A7AD0");

    private static void AddBody(Layers layers, Coat coat)
    {
        AddTree(layers);
        var fur = coat.Own.Mix(Dusk, 0.1f);
        layers.Add(Curves.Closed(
            new(-74, 40), new(-82, 18), new(-72, -8), new(-48, -20), new(-18, -14), new(10, 2), new(34, 22), new(34, 42), new(-20, 48)), fur);
        Fur.Lay(layers, coat.Seed + 1, 60, 10, chance => (new SKPoint(-74 + chance.NextSingle() * 80, -14 + chance.NextSingle() * 56), 150));
        coat.AddHeadShadow(layers, fur);
        AddLimb(layers, coat.Own, new(-58, 28), new(-68, 52), new(-60, 74), 11);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddLimb(layers, coat.Own, new(-24, 34), new(-30, 52), new(-28, 78), 9);
        AddLimb(layers, coat.Own, new(28, 36), new(36, 52), new(33, 74), 9);
        AddCap(layers);
        // A boss is mirrored, and letters would be too.
        if (!layers.IsFramed)
            return;
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-33, -25, 4), (-43, -35, 5.2f), (-56, -44, 6.6f)])
            layers.Add(Letter(new(x, y), size), SKColor.Parse("FFF6DC"));
        AddSearch(layers);
    }

    private static void AddCap(Layers layers)
    {
        using var moved = layers.Transform(Errand.Leaning);
        layers.Add(Curves.Closed(
            new(-23, -18), new(-22, -34), new(-4, -44), new(16, -42), new(34, -34), new(46, -16), new(48, 0), new(48, 0), new(36, -10), new(24, -16),
            new(2, -20)), Cap);
        SKPoint[] stars = [new(-10, -32), new(6, -36), new(18, -28), new(32, -24), new(41, -11)];
        layers.Tint(stars.Select(at => Light.Star(at, 4.4f, 1.8f, 5)), SKColor.Parse("FFE08A"));
        layers.Fold((new(22, -20), new(28, -30), new(24, -38), 4));
        layers.Add(Tail.Along((new(-24, -16), 4.6f), (new(0, -22), 5), (new(25, -17), 4.6f)), Linen.Mix(SKColors.White, 0.4f));
        layers.Add(Curves.Oval(48, 4, 6.6f, 6.6f), Linen.Mix(SKColors.White, 0.4f));
    }

    private static void AddLimb(Layers layers, SKColor fur, SKPoint from, SKPoint over, SKPoint to, float half)
    {
        foreach (float aside in (ReadOnlySpan<float>)[-5, 0, 5])
            layers.Add(Curves.Closed(
                new(to.X + aside - 2.4f, to.Y + 3), new(to.X + aside + 2.4f, to.Y + 3), new(to.X + aside + 0.6f, to.Y + 13),
                new(to.X + aside + 0.6f, to.Y + 13)), SKColor.Parse("3A3444"), 0.8f);
        layers.Add(Tail.Along((from, half + 2), (over, half), (to, half * 0.8f)), fur, joint: from);
    }

    /// <summary>A fork that just fits, with all that has missed him.</summary>
    private static void AddTree(Layers layers)
    {
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (-88, 40, 150), (-92, 42, 200), (-84, 38, 240), (66, 30, -20), (70, 28, -60), (72, 30, 30), (58, 34, -90), (64, 36, 70),
        ])
            AddLeaf(layers, new(x, y), way);
        layers.Add(Tail.Along((new(0, 44), 16), (new(-4, 84), 14), (new(-2, 130), 17), (new(4, Low), 24)), Bark);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-8, 70), (4, 88), (-6, 112), (6, 136), (-8, 156)])
            layers.Cut(Curves.Open(new(x, y), new(x - 2, y + 12), new(x + 1, y + 24)), 1, Bark.Mix(Dusk, 0.5f));
        layers.Add(Tail.Along((new(-92, 40), 5), (new(-50, 46), 9), (new(0, 48), 12), (new(44, 42), 9), (new(74, 28), 4.6f)), Bark);
        foreach (float x in (ReadOnlySpan<float>)[-76, -12, 46])
            layers.Cut(Curves.Open(new(x, 45), new(x + 10, 47), new(x + 20, 45)), 1, Bark.Mix(Dusk, 0.5f));
        foreach (var (tip, way) in (ReadOnlySpan<(SKPoint, float)>)[(new(52, 46), 62), (new(-44, 54), 104), (new(6, 92), 20)])
            AddArrow(layers, tip, way);
    }

    private static void AddLeaf(Layers layers, SKPoint stalk, float way)
    {
        SKPoint middle = Limb.From(stalk, way, 12), tip = Limb.From(stalk, way + 8, 26);
        layers.Add(Curves.Closed(stalk, stalk, Limb.From(middle, way + 90, 6), tip, tip, Limb.From(middle, way - 90, 5)), Leaf, 0.9f);
        layers.Cut(Curves.Open(stalk, middle, tip), 0.6f, Leaf.Mix(Dusk, 0.5f));
    }

    /// <param name="way">Where it came from, in degrees.</param>
    private static void AddArrow(Layers layers, SKPoint tip, float way)
    {
        var end = Limb.From(tip, way, 34);
        layers.Add(Limb.Along((tip, 1.3f), (end, 1.3f)), Straw, 0.8f);
        foreach (float side in Halves.Sides)
            layers.Add(Polygon.Of([
                Limb.From(end, way + 180, 11), Limb.From(Limb.From(end, way + 180, 7), way + side * 90, 5), Limb.From(end, way + side * 60, 6), end,
            ]), Red, 0.8f);
    }

    private static void AddSearch(Layers layers)
    {
        foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(-54, 160, 4), (48, 163, 9), (-24, 172, 2), (74, 171, 6)])
            new Guest(layers, new(x, y), 1.5f, number).Add(isLost: true, hasHelmet: true);
        Foliage.AddHedge(layers, 162, SKColor.Parse("3F8A3C"));
    }

    private static SKPath Letter(SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + (y - x * 0.15f) * size);
        return Polygon.Of([
            At(-1, -1.1f), At(1, -1.1f), At(1, -0.5f), At(-0.1f, 0.5f), At(1, 0.5f), At(1, 1.1f), At(-1, 1.1f), At(-1, 0.5f), At(0.1f, -0.5f),
            At(-1, -0.5f),
        ]);
    }
}
