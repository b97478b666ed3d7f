using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What scholars hold, and what becomes of it: somebody at its other end.</summary>
internal static class Studies
{
    /// <summary>A telescope from an eye to what there is to see.</summary>
    /// <param name="near">The hands on it.</param>
    public static void AddSpyglass(Layers layers, SKPoint near, SKPoint far)
    {
        float way = Limb.Direction(near, far), reach = SKPoint.Distance(near, far);
        SKPoint At(float along) => Limb.From(near, way, along);
        AddLandlord(layers, At(reach + 43) + new SKPoint(0, 5), 1.1f);
        foreach (var (from, to, radius, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-22, reach * 0.5f, 4, Gold), (reach * 0.3f, reach + 4, 5.6f, Leather), (reach - 4, reach + 20, 7.4f, Gold),
        ])
        {
            layers.Add(Limb.Along((At(from), radius), (At(to), radius)), colour);
            layers.Add(Limb.Along((Limb.From(At(to), way + 90, radius), 1.8f), (Limb.From(At(to), way - 90, radius), 1.8f)), Gold, 0.8f);
        }
    }

    /// <summary>As a star. He looks into the other end.</summary>
    private static void AddLandlord(Layers layers, SKPoint at, float size)
    {
        using var moved = layers.Move(at, size: size);
        SKColor light = SKColor.Parse("FFE070"), glove = Linen.Mix(SKColors.White, 0.5f);
        layers.AddGlow(default, 60, light.Fade(0.22f));
        layers.Add(Limb.Along((new(12, 14), 3), (new(26, 24), 3), (new(28, 8), 2.8f)), light.Mix(Wood, 0.2f), 0.9f);
        layers.Add(Polygon.Of([new(18, 4), new(38, 0), new(42, -28), new(21, -24)]), Linen.Mix(SKColors.White, 0.5f), 0.9f);
        foreach (float y in (ReadOnlySpan<float>)[-18, -13])
            layers.Cut(Curves.Open(new(24, y), new(37, y - 2)), 1, Wood);
        layers.Add(Curves.Oval(29, -6, 4, 4), Gold, 0.7f);
        layers.Add(Curves.Oval(27, 5, 4.4f, 4), glove, 0.8f);
        layers.Add(Light.Star(default, 39, 20, 5), light);
        foreach (float x in (ReadOnlySpan<float>)[-8, 7])
        {
            layers.Add(Curves.Oval(x, -3, 5.4f, 6), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(x - 2, -2.6f, 2.4f, 3), Ink);
            layers.Pen((new(x - 6, x < 0 ? -10 : -13), new(x, x < 0 ? -11 : -12), new(x + 6, -8), 2.4f));
        }

        layers.Cut(Curves.Oval(-8, -3, 7.6f, 8), 1.8f, Gold.Mix(Dusk, 0.25f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Closed(new(0, 6), new(side * 8, 5), new(side * 17, 10), new(side * 17, 10), new(side * 9, 13), new(0, 11)),
                Ink.Mix(Wood, 0.4f), 0.8f);
        Villagers.AddTopHat(layers, new(-3, -20), 1.35f, -8);
    }

    /// <summary>A drop for someone who has had a first chance. Two were too many, or he wouldn't greet.</summary>
    public static void AddDropper(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 16), 6.4f), (new(0, 6), 7)), Red);
        layers.Add(Limb.Along((new(0, 4), 3.4f), (new(0, -22), 3.2f), (new(0, -34), 1.5f)), SKColor.Parse("C8ECF4"));
        layers.Tint(Polygon.Of([new(-5, -2), new(5, -2), new(5, -40), new(-5, -40)]), SKColor.Parse("6AE08A").Fade(0.85f));
        layers.Add(Curves.Closed(new(0, -38), new(0, -38), new(-4.4f, -46), new(0, -51), new(4.4f, -46)), SKColor.Parse("7CF09A"), 0.9f);
        layers.AddGlow(new(0, -46), 24, SKColor.Parse("7CF09A").Fade(0.8f));
    }

    /// <summary>A skeleton that has been dead for some time, and now has manners.</summary>
    /// <param name="skull">Its middle.</param>
    public static void AddPatient(Layers layers, SKPoint skull)
    {
        SKPoint At(float x, float y) => skull + new SKPoint(x, y);
        SKColor china = SKColor.Parse("DCE8F4"), blue = SKColor.Parse("3F78C4");
        Bones.AddChest(layers, At(0, 24), 1.1f, ribs: 6);
        Bones.AddArm(layers, At(-19, 28), At(-30, 50), At(-11, 48), 1.1f);
        Bones.AddHand(layers, At(-11, 48), -14, 0.8f);
        Bones.AddArm(layers, At(19, 28), At(36, 24), At(33, 4), 1.1f);
        // What he was kept in.
        layers.Add(Curves.Closed(
            At(-24, 78), At(-24, 78), At(24, 78), At(24, 78), At(34, 100), At(34, 150), At(24, 190), At(-24, 190), At(-34, 150), At(-34, 100)),
            china);
        layers.Trim(Curves.Open(At(-36, 88), At(0, 91), At(36, 88)), 4, blue);
        layers.Add(Callers.Heart(At(0, 106), 1.3f), Red, 0.9f);
        layers.Add(Limb.Along((At(-26, 76), 4.4f), (At(26, 76), 4.4f)), china.Mix(SKColors.White, 0.4f));
        Villagers.AddTopHat(layers, At(33, -11), 1.25f, 22);
        Bones.AddHand(layers, At(33, 4), -84, 0.8f, side: -1);
        Bones.AddSkull(layers, skull, 1.28f, SKColor.Parse("9CFFB4"), new(-1, -1));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Polygon.Of([At(0, 25), At(side * 12, 19), At(side * 12, 31)]), Red, 0.9f);
        layers.Add(Curves.Oval(skull.X, skull.Y + 25, 3, 3), Red.Mix(SKColors.White, 0.2f), 0.8f);
    }
}
