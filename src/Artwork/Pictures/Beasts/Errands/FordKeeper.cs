using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>The owner of a ford, who has a landing net for whoever wades in it.</summary>
internal static class FordKeeper
{
    public static readonly Errand Errand = new(183, AddBody) { Belt = 104, Core = (-100, 116) };

    private static readonly SKColor Weed = SKColor.Parse("4E7A4A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 44, 34), P(side, 60, 8), P(side, 76, 0), P(side, 76, 0), P(side, 74, 18), P(side, 90, 22), P(side, 90, 22), P(side, 78, 38),
                P(side, 84, 52), P(side, 84, 52), P(side, 50, 60)), coat.Pale);
            layers.Add(Tail.Along((P(side, 24, 118), 22), (P(side, 34, 144), 18), (P(side, 34, 168), 15)),
                coat.Own.Mix(Dusk, side > 0 ? 0.16f : 0.24f));
        }

        layers.Add(Curves.Closed([.. Mirror((14, 12), (48, 24), (66, 46), (58, 86), (50, 124), (16, 136))]), coat.Own.Mix(Dusk, 0.08f));
        Scales.Lay(layers, new SKRect(-64, 24, 66, 136), 11);
        layers.Tint(Curves.Closed([.. Mirror((12, 44), (26, 60), (30, 92), (24, 140), (8, 144))]), SKColor.Parse("E8E0A8").Mix(coat.Own, 0.25f));
        foreach (float y in (ReadOnlySpan<float>)[84, 94, 104])
            layers.Cut(Curves.Open(P(-1, 25, y - 3), P(1, 0, y + 3), P(1, 25, y - 3)), 0.9f, coat.Own.Mix(Dusk, 0.5f));
        AddBelt(layers);
        AddTrident(layers);
        AddArm(layers, coat.Own.Mix(SKColors.White, 0.08f), new(-56, 48), new(-96, 84), new(-84, 54));
        Fist.Add(layers, new(-84, 53), new(-82, 42), -90, -82, 1.9f, coat.Own.Mix(SKColors.White, 0.08f));
        Hulk.AddBand(layers, new(-94, 84), new(-85, 58), 12, 6, Gold, Red);
        AddNet(layers);
        AddArm(layers, coat.Own, new(58, 48), new(96, 42), new(84, 4));
        Fist.Add(layers, new(83, 2), new(81, -9), -88, -100, 1.9f, coat.Own);
        Hulk.AddBand(layers, new(94, 36), new(84, 8), 12, 6, Gold, Red);
    }

    private static void AddArm(Layers layers, SKColor skin, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 18, 17, 14, 13, 9), skin);
        foreach (float share in (ReadOnlySpan<float>)[0.3f, 0.55f, 0.8f])
        {
            var (x, y) = (float.Lerp(shoulder.X, elbow.X, share), float.Lerp(shoulder.Y, elbow.Y, share));
            layers.Cut(Curves.Open(new(x - 5, y - 5), new(x, y + 1), new(x + 6, y - 4)), 0.8f, skin.Mix(Dusk, 0.4f));
        }
    }

    private static void AddBelt(Layers layers)
    {
        for (int i = -4; i <= 4; i++)
            layers.Add(Tail.Along((new(1 + i * 11, 118), 6), (new(1 + i * 12, 136), 5.4f), (new(1 + i * 12.6f, 152 - MathF.Abs(i) * 2), 1)),
                Weed.Mix(Dusk, i % 2 == 0 ? 0 : 0.2f), 0.9f);
        layers.Add(Curves.Closed(P(-1, 52, 108), P(1, 0, 116), P(1, 52, 108), P(1, 52, 120), P(1, 0, 128), P(-1, 52, 120)), Leather);
        layers.Add(Curves.Closed([.. Mirror((4, 110), (14, 112), (15, 124), (5, 133))]), Gold);
        layers.Cut([.. new[] { -8f, 0, 8 }.Select(x => Curves.Open(new(1 + x, 114), new(1 + x * 0.3f, 130)))], 1, Gold.Mix(Dusk, 0.5f));
    }

    private static void AddTrident(Layers layers)
    {
        const float X = -82;
        layers.Add(Limb.Along((new(X, 150), 3.8f), (new(X, -30), 3.8f)), Wood);
        foreach (float side in Sides)
            layers.Add(Tail.Along(
                (new(X, -30), 3.6f), (new(X + side * 17, -36), 3.8f), (new(X + side * 19, -58), 3.4f), (new(X + side * 17, -78), 0.6f)), Gold);
        layers.Add(Tail.Along((new(X, -26), 4.4f), (new(X, -64), 3.8f), (new(X, -92), 0.6f)), Gold);
    }

    /// <summary>With somebody who only wanted to get to the other side.</summary>
    private static void AddNet(Layers layers)
    {
        const float Wide = 36;
        SKPoint At(float x, float y) => new(x + 79, y - 80);
        var shirt = SKColor.Parse("B8503C");
        layers.Add(Limb.Along((new(74, 40), 4.4f), (new(80, -60), 4)), Wood);
        layers.Add(Curves.Oval(At(0, 0), Wide - 1, 11), Wood.Mix(Dusk, 0.5f));
        foreach (float side in Sides)
            layers.Add(Limb.Along((At(side * 10, 6), 5), (At(side * 23, -16), 4)), shirt, 0.9f);
        layers.Add(Curves.Closed(At(-14, 8), At(-12, -10), At(12, -10), At(14, 8)), shirt);
        AddWanderer(layers, At(0, -24));
        foreach (float side in Sides)
            layers.Add(Curves.Oval(At(side * 24, -19), 4.4f, 4.8f), SKColor.Parse("F0B488"), 0.8f);
        layers.Add(Curves.Closed(
            At(-Wide, 0), At(-Wide, 0), At(-18, 10), At(18, 10), At(Wide, 0), At(Wide, 0), At(28, 26), At(6, 42), At(-10, 40), At(-28, 24)),
            SKColor.Parse("5E6A5A"));
        layers.Tint(Enumerable.Range(-6, 13).SelectMany(i => Sides.Select(side => Polygon.Of(
            [At(i * 9 - side * 24, -4), At(i * 9 - side * 24 + 2, -4), At(i * 9 + side * 24 + 2, 44), At(i * 9 + side * 24, 44)]))), Linen);
        layers.Trim(Curves.Open(At(-Wide, -1), At(-20, 10), At(20, 10), At(Wide, -1)), 4.4f, Wood);
    }

    /// <summary>With a hat and a beard.</summary>
    private static void AddWanderer(Layers layers, SKPoint head)
    {
        SKColor beard = SKColor.Parse("8A8478"), felt = SKColor.Parse("5A6A3A");
        Villagers.AddHead(layers, head, 1.6f, hair: null, new(-0.6f, 0.5f));
        using var moved = layers.Move(head);
        layers.Add(Curves.Closed(
            new(-18, -2), new(-12, 9), new(0, 5), new(12, 9), new(18, -2), new(20, 16), new(8, 26), new(0, 34), new(-8, 26), new(-20, 16)), beard);
        layers.Tint(Curves.Oval(0, 14, 4, 2.8f), Ink);
        layers.Add(Curves.Closed(new(-14, -10), new(-14, -24), new(-6, -33), new(8, -32), new(15, -24), new(14, -10)), felt);
        layers.Add(Curves.Closed(new(-31, -8), new(-14, -15), new(14, -15), new(31, -10), new(14, -7), new(-14, -6)), felt.Mix(SKColors.White, 0.1f));
    }
}
