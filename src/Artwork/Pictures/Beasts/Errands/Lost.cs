using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody who has left a maze with a map, the rest of a thread, and the signpost that was no help.</summary>
internal static class Lost
{
    public static readonly Errand Errand = new(170, AddBody, AddBefore)
    {
        Bust = 84, Core = (-68, 68), Head = SKMatrix.CreateScale(1.12f, 1.12f, 0, 10), Snorts = true,
    };

    private static readonly SKColor Paper = SKColor.Parse("F0DDB0"), Hoof = SKColor.Parse("7A6872"), Yarn = SKColor.Parse("E84030");

    private static readonly SKPoint Grip = new(84, -32), Hem = new(-58, 76);

    /// <summary>Below the head, and the horns beside it.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        SKColor skin = Skin(coat.Own), fur = coat.Dark.Mix(coat.Own, 0.4f);
        layers.Add(Tail.Along((new(10, 96), 4), (new(50, 118), 3.4f), (new(68, 108), 3), (new(78, 118), 2.4f)), skin.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed([new(76, 112), new(82, 110), .. Fur.Tufts(new(92, 118), new(84, 142), 3, 7), new(76, 130)]), coat.Dark);
        Hulk.AddHindLeg(layers, coat.Seed, new(-25, 108), new(-44, 130), new(-40, 151), 19, fur, Hoof);
        Hulk.AddHindLeg(layers, coat.Seed + 1, new(26, 108), new(50, 128), new(52, 151), 19, fur, Hoof);
        Hulk.AddTrunk(layers, new(1, 4), 60, skin);
        AddKilt(layers);
        layers.Add(Curves.Closed(
        [
            new(-18, -30), new(20, -30), new(36, -20), .. Fur.Tufts(new(46, -10), new(38, 36), 3, 7), .. Fur.Tufts(new(36, 42), new(2, 68), 4, 8),
            .. Fur.Tufts(new(-36, 42), new(2, 68), 4, -8).Reverse(), .. Fur.Tufts(new(-46, -10), new(-38, 36), 3, -7).Reverse(), new(-34, -20),
        ]), coat.Dark.Mix(coat.Own, 0.3f));
        Fur.Lay(layers, coat.Seed + 2, 90, 12, chance =>
        {
            var from = new SKPoint(chance.NextSingle() * 80 - 40, -20 + chance.NextSingle() * 78);
            return (from, 90 - from.X * 0.9f);
        }, 1.5f);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Tail.Along(
                (new(side * 16, -20), 9), (new(side * 40, -26), 8.6f), (new(side * 58, -42), 6.6f), (new(side * 60, -66), 4),
                (new(side * 48, -86), 0.6f)), Horn);
            layers.Tint(Curves.Closed(new(side * 44, -92), new(side * 74, -92), new(side * 74, -62), new(side * 52, -60)), Ink.Fade(0.75f));
            foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(36, -26, 80), (46, -31, 60), (55, -40, 35)])
                layers.Cut(Curves.Open(Limb.From(new(side * x, y), side > 0 ? way : 180 - way, 8), Limb.From(
                    new(side * x, y), side > 0 ? way : 180 - way, -8)), 0.9f);
        }

        coat.AddHeadShadow(layers, coat.Dark.Mix(coat.Own, 0.3f));
    }

    /// <summary>What he holds, and what is left of the thread.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        var skin = Skin(coat.Own);
        AddSignpost(layers);
        Hulk.AddArm(layers, new(52, 18), new(91, 24), new(85, -9), 21, skin);
        Fist.Add(layers, new(85, -16), Grip, -80, -90, 2, skin, forearm: new(86, -4));
        AddMap(layers);
        Hulk.AddArm(layers, new(-50, 18), new(-82, 42), new(-64, 68), 21, skin);
        Fist.Add(layers, new(-62, 69), Hem, 175, 70, 1.7f, skin, forearm: new(-68, 60));
        foreach (float low in (ReadOnlySpan<float>)[0, 4, 8])
            layers.AddThread(Curves.Open(new(-66 + low * 0.4f, -44 + low), new(-58, -40 + low), new(-50, -44 + low)), 1.6f, Yarn);
        layers.AddThread(Curves.Open(new(-64, -38), new(-84, -30), new(-74, -8), new(-92, 2), new(-88, 16)), 1.6f, Yarn);
        foreach (float way in (ReadOnlySpan<float>)[60, 90, 120])
            layers.AddThread(Curves.Open(new(-88, 16), Limb.From(new(-88, 16), way, 7)), 0.9f, Yarn);
    }

    private static SKColor Skin(SKColor coat) => coat.Mix(SKColor.Parse("5A2A1E"), 0.5f);

    private static void AddKilt(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-40, 92), new(-40, 92), new(1, 98), new(42, 92), new(42, 92), new(50, 122), new(50, 122), new(26, 128), new(10, 134), new(1, 142),
            new(-8, 134), new(-24, 128), new(-48, 122), new(-48, 122)), Red.Mix(Dusk, 0.2f));
        layers.Fold((new(-20, 96), new(-26, 112), new(-28, 126), 5), (new(20, 96), new(27, 112), new(30, 126), 5),
            (new(1, 98), new(-4, 116), new(1, 136), 5));
        layers.Add(Curves.Closed(new(-42, 88), new(-42, 88), new(1, 95), new(44, 88), new(44, 88), new(44, 102), new(44, 102), new(1, 109),
            new(-42, 102),
            new(-42, 102)), Gold);
        // The walls of where he comes from.
        for (int i = -4; i <= 4; i++)
        {
            float x = 1 + i * 9, y = 102.5f - i * i * 0.36f;
            layers.Cut(Polygon.Line(new(x - 3.6f, y + 3.4f), new(x - 3.6f, y - 3.4f), new(x + 3, y - 3.4f), new(x + 3, y + 1), new(x - 0.6f, y + 1)),
                1.2f);
        }
    }

    /// <summary>It points everywhere. He took it along, with the ground that it stood in.</summary>
    private static void AddSignpost(Layers layers)
    {
        using var moved = layers.Move(Grip, 9);
        layers.Add(Limb.Along((new(0, 44), 5.4f), (new(0, -66), 4.8f)), Wood);
        layers.Add(Curves.Closed(new(-14, 46), new(-8, 36), new(4, 34), new(14, 42), new(16, 52), new(6, 60), new(-8, 60), new(-16, 54)),
            SKColor.Parse("6A4A36"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-10, 60), (1, 62), (11, 58)])
            layers.Add(Tail.Along((new(x, y - 4), 1.6f), (new(x + 2, y + 4), 1.2f), (new(x - 1, y + 10), 0.4f)), Wood.Mix(Dusk, 0.3f), 0.8f);
        foreach (var (y, way, turn, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-56, -1, 8, Wood.Mix(SKColors.White, 0.3f)), (-41, 1, 6, Straw), (-26, -1, -10, Wood.Mix(SKColors.White, 0.16f)),
        ])
        {
            using var turned = layers.Move(new(0, y), turn);
            layers.Add(Polygon.Of([new(way * -12, -7), new(way * 22, -7), new(way * 31, 0), new(way * 22, 7), new(way * -12, 7)]), colour);
            layers.Cut(Curves.Open(new(way * -7, -1.4f), new(way * 20, -1)), 1.6f, Wood.Mix(Ink, 0.5f));
            layers.Cut(Curves.Open(new(way * -7, 2.4f), new(way * 13, 2.6f)), 1.6f, Wood.Mix(Ink, 0.5f));
            layers.Add(Curves.Oval(0, 0, 1.8f, 1.8f), Iron, 0.7f);
        }
    }

    /// <summary>A maze, and the way out of it in the colour of his thread.</summary>
    private static void AddMap(Layers layers)
    {
        using var moved = layers.Move(new(Hem.X - 8, Hem.Y + 22), 6);
        layers.Add(Curves.Closed(
            new(-38, -34), new(-38, -34), new(-12, -30), new(12, -36), new(38, -32), new(38, -32), new(35, 8), new(38, 50), new(38, 50), new(12, 46),
            new(-10, 52), new(-38, 48), new(-38, 48), new(-35, 8)), Paper);
        layers.Shade(Polygon.Of([new(-13, -40), new(12, -40), new(13, 56), new(-12, 56)]), 0.1f);
        // Each wall has one gap: on the right, on the left, below.
        var pen = Wood.Mix(Ink, 0.6f);
        layers.Cut(Polygon.Line(new(9, 2), new(9, -3), new(-9, -3), new(-9, 15), new(9, 15), new(9, 10)), 3, pen);
        layers.Cut(Polygon.Line(new(-18, 2), new(-18, -12), new(18, -12), new(18, 24), new(-18, 24), new(-18, 10)), 3, pen);
        layers.Cut(Polygon.Line(new(-5, 33), new(-27, 33), new(-27, -21), new(27, -21), new(27, 33), new(5, 33)), 3, pen);
        layers.Cut(Polygon.Line(
            new(0, 6), new(13.5f, 6), new(13.5f, -7.5f), new(-13.5f, -7.5f), new(-13.5f, 6), new(-22.5f, 6), new(-22.5f, 28.5f), new(0, 28.5f),
            new(0, 39)), 3, Yarn);
        layers.Tint(Polygon.Of([new(-6, 37), new(6, 37), new(0, 46)]), Yarn);
    }
}
