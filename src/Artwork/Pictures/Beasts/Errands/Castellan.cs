using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody who holds a castle, with one hand, as it has come down over him. The other has all its keys.</summary>
internal static class Castellan
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore) { Bust = 78, Core = IBeastBody.Uncut };

    private const float Foot = 190;

    /// <summary>Where the castle's walls end.</summary>
    private const float Base = 152;

    private static readonly SKColor Stone = SKColor.Parse("8A7E86"), Slate = SKColor.Parse("5A3A4A"), Fire = SKColor.Parse("FF9A30"),
        Cloth = SKColor.Parse("7A2430");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (var (x, tall) in (ReadOnlySpan<(float, float)>)[(-70, 62), (-48, 40), (50, 44), (72, 56)])
            foreach (var (share, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, SKColor.Parse("EE5A20")), (0.6f, SKColor.Parse("FFB838"))])
                Flames.AddTongue(layers, new(x, 96), new(x + 4, 92 - tall * 0.3f * share), new(x - 3, 92 - tall * 0.6f * share),
                    new(x + 4, 92 - tall * share), 14 * share, colour);
        foreach (float side in Halves.Sides)
        {
            Bones.AddBone(layers, new(1 + side * 26, 146), new(1 + side * 32, 172), 9, coat.Own.Mix(Dusk, 0.2f));
            layers.Add(Curves.Closed(
                new(1 + side * 18, 162), new(1 + side * 32, 158), new(1 + side * 46, 162), new(1 + side * 46, 176), new(1 + side * 62, 180),
                new(1 + side * 62, Foot), new(1 + side * 62, Foot), new(1 + side * 16, Foot), new(1 + side * 16, Foot)), Iron);
            layers.Trim(Curves.Open(new(1 + side * 16, 167), new(1 + side * 32, 164), new(1 + side * 48, 167)), 3, Gold.Mix(Dusk, 0.2f));
        }

        // The far wall, from inside.
        layers.Add(Polygon.Of([new(-74, 78), new(76, 78), new(76, 120), new(-74, 120)]), Stone.Mix(Dusk, 0.5f));
        Bones.AddGiantChest(layers, new(1, 52), 42, coat.Own, Fire);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddCastle(layers, coat.Seed);
        AddRoof(layers);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Closed(
                new(1 + side * 20, 48), new(1 + side * 34, 38), new(1 + side * 54, 42), new(1 + side * 64, 60), new(1 + side * 58, 70),
                new(1 + side * 38, 62)), Iron);
            layers.Trim(Curves.Open(new(1 + side * 64, 64), new(1 + side * 46, 64), new(1 + side * 28, 56)), 3, Gold.Mix(Dusk, 0.2f));
        }

        Bones.AddBone(layers, new(-54, 56), new(-92, 62), 7.4f, coat.Own);
        Bones.AddBone(layers, new(-92, 62), new(-58, 92), 6.4f, coat.Own);
        Bones.AddFist(layers, new(-50, 98), 0, 90, 10, coat.Own);
        // To every door that there was.
        using (layers.Move(new(97, -2), size: 1.25f))
            Chattels.AddKeys(layers);
        Bones.AddBone(layers, new(54, 56), new(86, 54), 7.4f, coat.Own);
        Bones.AddBone(layers, new(86, 54), new(92, 14), 6.4f, coat.Own);
        Bones.AddFist(layers, new(94, 0), 10, -84, 11, coat.Own);
    }

    /// <summary>It is worn around the hips, with a fire in every room.</summary>
    private static void AddCastle(Layers layers, int seed)
    {
        TowerWall.Add(layers, seed, Stone, 1, 66, 104, Base);
        foreach (float x in (ReadOnlySpan<float>)[-48, -24, 0, 24, 48])
            layers.Add(Polygon.Of([new(x - 6, 92), new(x + 8, 92), new(x + 8, 107), new(x - 6, 107)]), Stone.Mix(SKColors.White, 0.1f));
        AddTower(layers, seed, -76, 18, 84, isBroken: false);
        AddTower(layers, seed + 1, 78, 18, 96, isBroken: true);
        layers.Add(Curves.Closed(
            new(-15, Base), new(-15, Base), new(-15, 130), new(1, 115), new(17, 130), new(17, Base), new(17, Base)), Wood.Mix(Dusk, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-6, 1, 8])
            layers.Cut(Curves.Open(new(x, 120), new(x, Base)), 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-38, 128), (40, 128), (-76, 112), (78, 124)])
        {
            layers.Add(Curves.Closed(new(x - 6, y + 9), new(x - 6, y + 9), new(x - 6, y - 4), new(x, y - 10), new(x + 6, y - 4), new(x + 6, y + 9),
                new(x + 6, y + 9)), Fire);
            layers.AddGlow(new(x, y), 18, Fire.Fade(0.6f));
        }
    }

    /// <summary>That of the keep has stayed on his head.</summary>
    private static void AddRoof(Layers layers)
    {
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(-9, 0, -30));
        layers.Add(Limb.Along((new(0, -116), 1.8f), (new(0, -144), 1.6f)), Gold, 0.8f);
        layers.Add(Polygon.Of([new(0, -144), new(-32, -138), new(-22, -131), new(-32, -124), new(0, -122)]), Cloth, 0.9f);
        layers.Add(Polygon.Of([new(-38, -44), new(38, -44), new(40, -26), new(-40, -26)]), Stone);
        layers.Cut(Curves.Open(new(-40, -35), new(40, -35)), 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-22, -44), (4, -44), (26, -44), (-32, -35), (-8, -35), (16, -35)])
            layers.Cut(Curves.Open(new(x, y), new(x, y + 9)), 0.9f);
        layers.Add(Polygon.Of([new(0, -124), new(52, -42), new(-52, -42)]), Slate);
        for (int row = 0; row < 5; row++)
        {
            float y = -106 + row * 15, half = (y + 124) * 0.63f;
            layers.Cut(Curves.Open(new(-half, y), new(half, y)), 0.9f);
            for (float x = 6 - half + row % 2 * 6; x < half - 2; x += 12)
                layers.Cut(Curves.Open(new(x, y), new(x, y + 14)), 0.9f);
        }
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
