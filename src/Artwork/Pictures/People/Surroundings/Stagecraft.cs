using Artwork.Pictures.Beasts;
using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What goes with ladies who are used to being looked at: one sings, one dies for a living, one comes through the wall.</summary>
internal static class Stagecraft
{
    private static readonly SKColor China = SKColor.Parse("F8F4FA"), Paper = SKColor.Parse("FAF4E6");

    /// <summary>A high note, as large as she sang it, in two parts since she hit it. Somebody is seeing to it.</summary>
    public static void AddRepairs(Layers layers)
    {
        using var level = layers.Straighten();
        SKColor stone = SKColor.Parse("B4A8D0"), dark = stone.Mix(Dusk, 0.45f);
        layers.IsLoose = false;
        foreach (var (x, foot) in (ReadOnlySpan<(float, float)>)[(-54, 70), (80, 62)])
        {
            layers.Add(Polygon.Of([new(x - 5, -50), new(x + 5, -50), new(x + 5, foot), new(x - 5, foot)]), stone);
            layers.Add(Curves.Closed(new(x + 6, foot - 6), new(x + 4, foot - 16), new(x - 12, foot - 16), new(x - 26, foot - 4),
                new(x - 28, foot + 10), new(x - 16, foot + 16), new(x - 2, foot + 12)), stone);
        }

        layers.Add(Polygon.Of([new(-59, -64), new(17, -67), new(23, -58), new(14, -54), new(19, -45), new(-59, -42)]), stone);
        layers.Add(Polygon.Of([new(27, -67), new(85, -70), new(85, -48), new(28, -45), new(23, -51), new(31, -57)]), stone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-44, -56), (72, -62), (-54, -12), (80, 8)])
            layers.Cut(Curves.Open(new(x - 4, y - 5), new(x, y), new(x, y), new(x - 3, y + 4), new(x - 3, y + 4), new(x + 3, y + 9)), 1.2f, dark);
        AddMason(layers, new(33, -70));
        // It must not be moved for six weeks.
        layers.Add(Polygon.Of([new(-6, -71), new(10, -72), new(12, -41), new(-4, -40)]), China);
        foreach (float y in (ReadOnlySpan<float>)[-65, -57, -49])
            layers.Cut(Curves.Open(new(-6, y + 2), new(12, y - 3)), 0.8f, Dusk.Fade(0.5f));
    }

    /// <summary>A skeleton with a hammer, who came with the crypt.</summary>
    private static void AddMason(Layers layers, SKPoint seat)
    {
        SKPoint At(float x, float y) => seat + new SKPoint(x, y);
        foreach (float x in (ReadOnlySpan<float>)[6, 18])
            Bones.AddArm(layers, At(x, 2), At(x - 5, 12), At(x - 4, 26), 0.8f);
        Bones.AddChest(layers, At(12, -17), 0.62f, 3);
        Bones.AddArm(layers, At(4, -15), At(-6, -8), At(-9, -20), 0.9f);
        layers.Add(Limb.Along((At(-5, -12), 1.7f), (At(-14, -32), 1.7f)), Wood, 0.8f);
        layers.Add(Limb.Along((At(-21, -29), 4), (At(-8, -36), 4)), Steel, 0.9f);
        Bones.AddHand(layers, At(-9, -19), -110, 0.8f, 0, isThumbIn: true);
        Bones.AddSkull(layers, At(13, -30), 0.95f, SKColor.Parse("FFD060"), new(-1.4f, 1));
        // A hat of last week's hymns.
        layers.Add(Polygon.Of([At(0, -37), At(13, -52), At(26, -37)]), Paper, 0.9f);
        layers.Cut(Curves.Open(At(13, -51), At(13, -38)), 0.8f);
    }

    /// <summary>Two portraits on the wall that she has come through. They are not amused.</summary>
    public static void AddGallery(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        using var level = layers.Straighten();
        foreach (var (x, y, hair, coat, look) in (ReadOnlySpan<(float, float, SKColor?, string, float)>)[
            (-50, -26, Leather, "5A7AB0", 1.6f), (72, -28, null, "8A5A8A", -1.6f),
        ])
        {
            layers.Add(Polygon.Of([new(x - 23, y - 29), new(x + 23, y - 29), new(x + 23, y + 29), new(x - 23, y + 29)]), Gold);
            layers.Add(Polygon.Of([new(x - 17, y - 23), new(x + 17, y - 23), new(x + 17, y + 23), new(x - 17, y + 23)]), SKColor.Parse("3A5A50"),
                0.9f);
            layers.Add(Curves.Closed(new(x - 17, y + 23), new(x - 17, y + 23), new(x - 13, y + 11), new(x, y + 7), new(x + 13, y + 11),
                new(x + 17, y + 23), new(x + 17, y + 23)), SKColor.Parse(coat), 0.9f);
            Villagers.AddHead(layers, new(x, y - 3), 1.1f, hair, new(look, 0.8f));
        }
    }

    /// <summary>It hung in her way, and now hangs around her neck.</summary>
    public static void AddFrame(Layers layers)
    {
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(5, 0, 40));
        SKColor sea = SKColor.Parse("3A8AB8"), sky = SKColor.Parse("F0C890");
        // Canvas tears upwards, around the neck.
        layers.Add(Polygon.Of([
            new(-46, 14), new(-46, 94), new(46, 94), new(46, 14), new(26, 16), new(30, 26), new(21, 30), new(23, 42), new(12, 42), new(8, 54),
            new(0, 46), new(-9, 55), new(-12, 43), new(-23, 43), new(-21, 31), new(-31, 27), new(-26, 16),
        ]), sky);
        layers.Tint(Polygon.Of([new(-50, 68), new(50, 68), new(50, 100), new(-50, 100)]), sea);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-32, 78), (4, 82), (34, 77)])
            layers.Cut(Curves.Open(new(x - 7, y), new(x, y - 3), new(x + 7, y)), 1.2f, SKColors.White.Fade(0.8f));
        layers.Add(Curves.Closed(new(14, 68), new(14, 68), new(38, 68), new(38, 68), new(33, 76), new(18, 76)), Wood, 0.8f);
        layers.Add(Polygon.Of([new(25, 66), new(25, 46), new(38, 64)]), Linen, 0.8f);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-50, 12), new(50, 12)), (new(-50, 12), new(-50, 96)), (new(50, 12), new(50, 96)), (new(-50, 96), new(50, 96)),
        ])
        {
            layers.Add(Limb.Along((from, 6), (to, 6)), Gold);
            layers.Cut(Curves.Open(from, to), 1, Gold.Mix(Wood, 0.7f));
        }

        foreach (float side in Halves.Sides)
        {
            foreach (float y in (ReadOnlySpan<float>)[12, 96])
            {
                layers.Add(Polygon.Of([new(side * 50 - 8.6f, y - 8.6f), new(side * 50 + 8.6f, y - 8.6f), new(side * 50 + 8.6f, y + 8.6f),
                    new(side * 50 - 8.6f, y + 8.6f)]), Gold.Mix(SKColors.White, 0.14f));
                layers.Add(Curves.Oval(side * 50, y, 4, 4), Gold.Mix(SKColors.White, 0.4f), 0.8f);
            }
        }
    }

    /// <summary>From those who have seen her die before.</summary>
    public static void AddRoses(Layers layers)
    {
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-64, -34, 50), (66, -50, -40), (78, -6, -70)])
            AddRose(layers, new(x, y), turn, 1.2f);
    }

    private static void AddRose(Layers layers, SKPoint middle, float turn, float size)
    {
        using var moved = layers.Move(middle, turn, size);
        SKColor leaf = SKColor.Parse("3E8A4A"), petal = SKColor.Parse("D8304C");
        layers.Add(Limb.Along((new(0, 4), 1.5f), (new(0, 32), 1.3f)), leaf, 0.8f);
        layers.Add(Curves.Closed(new(0, 20), new(0, 20), new(8, 12), new(13, 13), new(13, 13), new(8, 20)), leaf, 0.8f);
        layers.Add(Curves.Closed(new(-9, -3), new(-6, -10), new(0, -12), new(6, -10), new(9, -3), new(6, 6), new(0, 8), new(-6, 6)), petal, 0.9f);
        layers.Cut(Curves.Open(new(-6, -5), new(0, 0), new(6, -6)), 1.1f);
        layers.Cut(Curves.Open(new(-3, -8), new(1, -5), new(4, -9)), 1);
    }

    /// <summary>The front of a stage, with its lights and what was thrown onto it.</summary>
    public static void AddFootlights(Layers layers)
    {
        layers.Add(Polygon.Of([new(-140, 146), new(140, 146), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        layers.Trim(Curves.Open(new(-140, 150), new(140, 150)), 5, Gold);
        AddRose(layers, new(-30, 138), 96, 1);
        AddRose(layers, new(24, 140), -100, 1);
        foreach (float x in (ReadOnlySpan<float>)[-64, 0, 64])
        {
            layers.Add(Curves.Closed(new(x - 13, 156), new(x - 15, 142), new(x, 133), new(x + 15, 142), new(x + 13, 156)), Gold);
            foreach (float way in (ReadOnlySpan<float>)[-7, 0, 7])
                layers.Cut(Curves.Open(new(x + way * 0.4f, 155), new(x + way, 140)), 1);
            layers.AddGlow(new(x, 140), 16, SKColor.Parse("FFD870").Fade(0.6f));
        }
    }

    /// <summary>Out of a toy bow. It has hit her as it does every evening, and comes off again for the applause.</summary>
    public static void AddToyArrow(Layers layers)
    {
        SKPoint cup = new(-2, 66), end = new(-58, 90);
        float way = Limb.Direction(cup, end), length = SKPoint.Distance(cup, end);
        SKPoint At(float along, float across) => Limb.From(Limb.From(cup, way, along), way + 90, across);
        // It lies flat on the cloth.
        layers.Add(Curves.Oval(cup, 13, 15), Red);
        layers.Cut(Curves.Oval(cup, 9.6f, 11.4f), 1, Red.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(At(-2, -8), At(4, -7), At(13, -3), At(13, 3), At(4, 7), At(-2, 8)), Red.Mix(SKColors.White, 0.16f));
        layers.Add(Limb.Along((At(11, 0), 2.4f), (At(length, 0), 2.4f)), Straw);
        foreach (float side in Halves.Sides)
            layers.Add(Polygon.Of([At(length - 16, side), At(length - 10, side * 10), At(length + 6, side * 10), At(length, side)]),
                SKColor.Parse("4A9AD8"), 0.9f);
    }
}
