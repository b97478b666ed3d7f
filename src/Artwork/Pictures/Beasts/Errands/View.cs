using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>The robe of a king who has lost what was in it. He opens it for whoever comes up: the view is still there.</summary>
internal static class View
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore) { Bust = 100, Core = IBeastBody.Uncut };

    private const float Foot = 188;

    private static readonly SKColor Velvet = SKColor.Parse("A02440"), Ermine = SKColor.Parse("F4EEE6"), Sky = SKColor.Parse("2E4A8C"),
        Dawn = SKColor.Parse("FFB060"), Stone = SKColor.Parse("8C8694");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
        [
            new(-24, 26), new(26, 26), new(58, 44), new(74, 90), new(84, 140), .. Fur.Tufts(new(90, 170), new(-88, 170), 12, 12), new(-82, 140),
            new(-72, 90), new(-56, 44),
        ]), Velvet);
        layers.Fold(
            (new(-56, 60), new(-70, 110), new(-72, 168), 9), (new(58, 60), new(72, 110), new(74, 168), 9),
            (new(46, 80), new(56, 120), new(54, 168), 7));
        AddOutlook(layers);
        AddErmine(layers);
        AddParapet(layers, coat.Seed);
    }

    /// <summary>The hands that he still has.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        layers.Add(Limb.Arm(new(-52, 52), new(-88, 84), new(-64, 104), 18, 17, 16, 17, 17, drop: 8), Velvet.Mix(SKColors.White, 0.06f),
            joint: new(-50, 48));
        layers.Add(Limb.Along((new(-75, 121), 4.6f), (new(-54, 91), 4.6f)), Ermine);
        Bones.AddFist(layers, new(-50, 106), 100, 0, 9, coat.Own);
        AddSpyglass(layers);
        layers.Add(Limb.Arm(new(54, 54), new(92, 66), new(82, 36), 18, 17, 16, 17, 17, drop: 4), Velvet.Mix(Dusk, 0.08f), joint: new(50, 50));
        layers.Add(Limb.Along((new(68, 43), 4.6f), (new(98, 31), 4.6f)), Ermine);
        Bones.AddFist(layers, new(78, 13), 18, -96, 10, coat.Own);
    }

    /// <summary>Hills and a river that were his, and the sun that goes down over them.</summary>
    private static void AddOutlook(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(1, 50), new(20, 70), new(34, 108), new(46, 178), new(46, 178), new(-44, 178), new(-44, 178), new(-36, 108), new(-18, 70)), Sky);
        layers.Bloom(new(2, 128), 60, 54, Dawn);
        layers.Tint(Curves.Oval(10, 118, 9, 9), SKColor.Parse("FFF2C0"));
        layers.Strew(7, 9, new SKRect(-20, 66, 24, 96), SKColors.White.Fade(0.9f));
        layers.Tint(Curves.Closed(new(-50, 132), new(-34, 118), new(-22, 128), new(-8, 114), new(8, 130), new(24, 120), new(50, 134), new(50, 190),
            new(-50, 190)), SKColor.Parse("6A5A94"));
        layers.Tint(Curves.Closed(new(-50, 148), new(-26, 138), new(0, 146), new(28, 138), new(50, 150), new(50, 190), new(-50, 190)),
            SKColor.Parse("3E6A5A"));
        layers.Tint(Curves.Closed(new(14, 142), new(14, 142), new(2, 150), new(12, 158), new(-10, 180), new(-10, 180), new(8, 180), new(8, 180),
            new(22, 158), new(10, 150), new(18, 142), new(18, 142)), Dawn.Mix(SKColors.White, 0.3f));
        // His own castle, with somebody else's flag.
        layers.Tint(Polygon.Of([new(-30, 146), new(-30, 128), new(-26, 120), new(-22, 128), new(-22, 134), new(-14, 134), new(-14, 126),
            new(-10, 118),
            new(-6, 126), new(-6, 146)]), Ink.Mix(Sky, 0.3f));
        layers.Tint(Polygon.Of([new(-10, 119), new(-10, 110), new(0, 113), new(-10, 116)]), Red);
    }

    private static void AddErmine(Layers layers)
    {
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(
                new(1 + side * 2, 46), new(1 + side * 14, 50), new(1 + side * 34, 84), new(1 + side * 46, 130), new(1 + side * 56, 180),
                new(1 + side * 56, 180),
                new(1 + side * 43, 180), new(1 + side * 43, 180), new(1 + side * 34, 130), new(1 + side * 22, 92), new(1 + side * 4, 66)), Ermine);
        layers.Add(Curves.Closed(
        [
            new(-20, 20), new(22, 20), new(50, 28), .. Fur.Tufts(new(72, 44), new(20, 78), 5, 6), new(1, 58),
            .. Fur.Tufts(new(-70, 44), new(-18, 78), 5, -6).Reverse(), new(-48, 28),
        ]), Ermine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(32, 36), (48, 42), (60, 50), (24, 52), (40, 56), (22, 66)])
        {
            foreach (float side in Halves.Sides)
                layers.Tint(Limb.Along((new(1 + side * x, y), 1.8f), (new(1 + side * (x - 1), y + 6), 0.6f)), Ink);
        }
    }

    /// <summary>The top of the tower, of which he is the king.</summary>
    private static void AddParapet(Layers layers, int seed)
    {
        TowerWall.Add(layers, seed, Stone, 1, 92, 170, Foot);
        for (int i = -2; i <= 2; i++)
            layers.Add(Polygon.Of([new(i * 41 - 11, 158), new(i * 41 + 13, 158), new(i * 41 + 13, 174), new(i * 41 - 11, 174)]),
                Stone.Mix(SKColors.White, 0.08f));
        layers.Add(Polygon.Of([new(-98, 170), new(100, 170), new(98, 177), new(-96, 177)]), Stone.Mix(SKColors.White, 0.16f));
    }

    /// <summary>At his eye.</summary>
    private static void AddSpyglass(Layers layers)
    {
        using var moved = layers.Move(new(26, -8), 16);
        ReadOnlySpan<(float From, float To, float Half, SKColor Colour)> tubes =
            [(0, 26, 7, Gold), (22, 52, 9, Leather), (48, 84, 11.5f, Gold)];
        foreach (var (from, to, half, colour) in tubes)
        {
            layers.Add(Polygon.Of([new(from, -half), new(to, -half), new(to, half), new(from, half)]), colour);
            layers.Polish(0.5f);
            layers.Add(Polygon.Of([new(to - 5, -half - 1.6f), new(to, -half - 1.6f), new(to, half + 1.6f), new(to - 5, half + 1.6f)]),
                Gold.Mix(SKColors.White, 0.2f), 0.9f);
        }

        layers.Add(Curves.Oval(84, 0, 4.4f, 12), SKColor.Parse("A6D4EC"));
    }
}
