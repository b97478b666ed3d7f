using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody on whose head a castle came down. One hand holds it there, the other has all its keys.</summary>
internal static class Castellan
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore) { Bust = 78, Core = IBeastBody.Uncut };

    private const float Foot = 186;

    /// <summary>Where the castle's walls end.</summary>
    private const float Base = -34;

    private static readonly SKColor Stone = SKColor.Parse("8A7E86"), Slate = SKColor.Parse("5A3A4A"), Fire = SKColor.Parse("FF9A30"),
        Cloth = SKColor.Parse("7A2430");

    /// <summary>Below the head, and above it.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddCastle(layers, coat.Seed);
        foreach (var (x, y, tall) in (ReadOnlySpan<(float, float, float)>)[(-60, 44, 40), (-44, 50, 62), (46, 50, 56), (64, 46, 34)])
            AddFire(layers, new(x * 0.8f, 74), new(x, y + 6), tall, 14);
        foreach (float side in Halves.Sides)
            AddLeg(layers, side, coat.Own);
        Bones.AddGiantChest(layers, new(1, 52), 42, coat.Own, Fire);
        AddBelt(layers);
    }

    /// <summary>One arm below the load, the other towards whoever wants to come in.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Closed(
                new(1 + side * 20, 48), new(1 + side * 34, 38), new(1 + side * 54, 42), new(1 + side * 64, 60), new(1 + side * 58, 70),
                new(1 + side * 38, 62)), Iron);
            layers.Trim(Curves.Open(new(1 + side * 64, 64), new(1 + side * 46, 64), new(1 + side * 28, 56)), 3, Gold.Mix(Dusk, 0.2f));
        }

        Bones.AddBone(layers, new(-52, 56), new(-84, 28), 7.4f, coat.Own);
        Bones.AddBone(layers, new(-84, 28), new(-68, -12), 6.4f, coat.Own);
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((new(-74 + i * 6.6f, -18), 3), (new(-80 + i * 8, -30), 2.6f), (new(-76 + i * 7.4f, -38), 2.4f)), coat.Own, 0.8f);
        // To every door that there was.
        using (layers.Move(new(97, -2), size: 1.25f))
            Chattels.AddKeys(layers);
        Bones.AddBone(layers, new(54, 56), new(86, 54), 7.4f, coat.Own);
        Bones.AddBone(layers, new(86, 54), new(92, 14), 6.4f, coat.Own);
        Bones.AddFist(layers, new(94, 0), 10, -84, 11, coat.Own);
    }

    private static void AddLeg(Layers layers, float side, SKColor bone)
    {
        Bones.AddBone(layers, new(1 + side * 21, 118), new(1 + side * 34, 142), 9, bone.Mix(Dusk, 0.06f));
        Bones.AddBone(layers, new(1 + side * 34, 144), new(1 + side * 34, 172), 8, bone.Mix(Dusk, 0.14f));
        layers.Add(Curves.Closed(
            new(1 + side * 22, 160), new(1 + side * 34, 156), new(1 + side * 47, 160), new(1 + side * 46, 173), new(1 + side * 62, 178),
            new(1 + side * 62, Foot), new(1 + side * 62, Foot), new(1 + side * 20, Foot), new(1 + side * 20, Foot)), Iron);
        layers.Trim(Curves.Open(new(1 + side * 20, 166), new(1 + side * 34, 163), new(1 + side * 50, 166)), 3, Gold.Mix(Dusk, 0.2f));
    }

    /// <summary>With what is left of a tabard.</summary>
    private static void AddBelt(Layers layers)
    {
        layers.Add(Curves.Closed(
            [new(-13, 108), new(-13, 108), new(15, 108), new(15, 108), .. Fur.Tufts(new(17, 142), new(-15, 142), 4, 7)]), Cloth);
        layers.Fold((new(-4, 116), new(-7, 128), new(-6, 140), 3), (new(8, 116), new(10, 128), new(9, 140), 3));
        layers.Add(Curves.Closed(new(-32, 102), new(-32, 102), new(1, 108), new(34, 102), new(34, 102), new(34, 112), new(34, 112), new(1, 118),
            new(-32, 112), new(-32, 112)), Leather);
        layers.Add(Polygon.Of([new(-7, 106), new(9, 106), new(9, 119), new(-7, 119)]), Gold);
    }

    /// <summary>As it came down, with a fire in every room and the ground that it stood on.</summary>
    private static void AddCastle(Layers layers, int seed)
    {
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(-6, 0, Base));
        AddFire(layers, new(30, -80), new(26, -96), 32, 11);
        AddTower(layers, seed, -56, 17, -78, isBroken: false);
        AddTower(layers, seed + 1, 58, 17, -64, isBroken: true);
        TowerWall.Add(layers, seed, Stone, 1, 40, -84, Base);
        foreach (float x in (ReadOnlySpan<float>)[-34, -16, 2])
            layers.Add(Polygon.Of([new(x - 6, -96), new(x + 6, -94), new(x + 6, -82), new(x - 6, -82)]), Stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-44, -86), new(14, -86), new(20, -80), new(26, -87), new(44, -82), new(44, -76), new(-44, -76)]),
            Stone.Mix(SKColors.White, 0.06f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-24, -60), (1, -62), (26, -60), (-56, -58), (58, -44)])
        {
            layers.Add(Curves.Closed(new(x - 6, y + 9), new(x - 6, y + 9), new(x - 6, y - 4), new(x, y - 10), new(x + 6, y - 4), new(x + 6, y + 9),
                new(x + 6, y + 9)), Fire);
            layers.AddGlow(new(x, y), 18, Fire.Fade(0.6f));
        }

        layers.Add(Curves.Closed(
            new(-84, Base - 4), new(-40, Base - 8), new(0, Base - 5), new(44, Base - 8), new(86, Base - 4), new(80, Base + 10), new(52, Base + 8),
            new(34, Base + 20), new(10, Base + 12), new(-22, Base + 22), new(-46, Base + 10), new(-74, Base + 12)), SKColor.Parse("5E4844"));
    }

    /// <summary>A flame with a paler one in it.</summary>
    private static void AddFire(Layers layers, SKPoint root, SKPoint bend, float tall, float size)
    {
        foreach (var (share, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, SKColor.Parse("EE5A20")), (0.6f, SKColor.Parse("FFB838"))])
            Flames.AddTongue(layers, root, bend, bend + new SKPoint(bend.X * 0.16f, 6 - tall * 0.6f * share), bend + new SKPoint(0, 6 - tall * share),
                size * share, colour);
    }

    private static void AddTower(Layers layers, int seed, float x, float half, float top, bool isBroken)
    {
        TowerWall.Add(layers, seed, Stone.Mix(Dusk, 0.12f), x, half, top, Base);
        if (isBroken)
        {
            layers.Add(Polygon.Of([new(x - half - 2, top + 8), new(x - half - 2, top - 12), new(x - 8, top - 6), new(x - 2, top - 18),
                new(x + 6, top - 4),
                new(x + half + 2, top - 1), new(x + half + 2, top + 8)]), Stone);
            return;
        }

        layers.Add(Polygon.Of([new(x - half - 5, top + 2), new(x, top - 38), new(x + half + 5, top + 2)]), Slate);
        layers.Add(Limb.Along((new(x, top - 36), 1.3f), (new(x, top - 54), 1.2f)), Gold, 0.8f);
        layers.Add(Polygon.Of([new(x, top - 54), new(x - 20, top - 50), new(x - 14, top - 46), new(x - 20, top - 42), new(x, top - 41)]), Cloth,
            0.9f);
    }
}
