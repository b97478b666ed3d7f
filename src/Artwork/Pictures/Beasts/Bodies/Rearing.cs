using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What is seen of a horse that stands on its hind legs, below the neck that <see cref="HorseBody"/> has.</summary>
internal static class Rearing
{
    private static readonly SKColor Hoof = SKColor.Parse("E8B048"), Strap = SKColor.Parse("B8344A");

    /// <summary>From the neck down to the haunches and up to the chest.</summary>
    public static readonly SKPoint[] Trunk =
    [
        new(-60, 74), new(-74, 100), new(-84, 130), new(-84, 160), new(-84, 160), new(6, 160), new(6, 160), new(16, 136), new(36, 112), new(34, 84),
    ];

    public static void AddBehind(Layers layers, SKColor coat, SKColor hair)
    {
        if (layers.IsFramed)
            AddLeg(layers, new(14, 96), new(50, 92), new(54, 122), coat.Mix(Dusk, 0.22f), hair);
        ReadOnlySpan<(SKPoint Root, SKPoint Bend, SKPoint Neck, SKPoint Tip)> locks =
        [
            (new(-46, 56), new(-62, 64), new(-70, 84), new(-88, 84)), (new(-42, 38), new(-64, 40), new(-72, 62), new(-94, 58)),
            (new(-42, 22), new(-64, 16), new(-76, 36), new(-98, 28)), (new(-38, 4), new(-60, -6), new(-74, 14), new(-94, 2)),
            (new(-32, -14), new(-52, -26), new(-68, -8), new(-86, -24)), (new(-20, -28), new(-38, -46), new(-56, -32), new(-72, -52)),
        ];
        for (int i = 0; i < locks.Length; i++)
        {
            var (root, bend, neck, tip) = locks[i];
            Flames.AddTongue(layers, root, bend, neck, Limb.Towards(neck, tip, 0.62f), 13,
                i % 2 == 0 ? hair : hair.Mix(SKColor.Parse("9A70D8"), 0.4f));
            layers.Pen((root, bend, neck, 1.4f));
        }
    }

    public static void AddBefore(Layers layers, SKColor coat, SKColor hair)
    {
        if (layers.IsFramed)
            AddLeg(layers, new(6, 82), new(50, 52), new(62, 84), coat, hair);
    }

    /// <summary>A foreleg in the air.</summary>
    public static void AddLeg(Layers layers, SKPoint shoulder, SKPoint knee, SKPoint fetlock, SKColor coat, SKColor hair)
    {
        float down = Limb.Direction(knee, fetlock);
        SKPoint At(float along, float across) => Limb.From(Limb.From(fetlock, down, along), down - 90, across);
        layers.Add(Polygon.Of([At(5, -5), At(5, 5), At(16, 9), At(16, -6)]), Hoof);
        layers.Add(Limb.Along((knee, 6.4f), (Limb.Towards(knee, fetlock, 0.5f), 4.4f), (fetlock, 5.2f)), coat);
        layers.Add(Tail.Along((shoulder, 11), (Limb.Towards(shoulder, knee, 0.4f), 13.4f), (knee, 7.4f)), coat, joint: shoulder);
        layers.Add(Curves.Closed(At(-5, 5), At(4, 7), At(8, 3), At(7, -6), At(13, -13), At(13, -13), At(-2, -9)), hair, 0.8f);
    }

    /// <summary>It tore the rope.</summary>
    public static void AddHalter(Layers layers)
    {
        foreach (var (from, over, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(28, 2), new(20, 12), new(15, 30)), (new(-16, -24), new(-10, 0), new(17, 17)), (new(-15, 12), new(2, 14), new(17, 17)),
        ])
        {
            layers.Cut(Curves.Open(from, over, to), 4.6f);
            layers.Cut(Curves.Open(from, over, to), 3, Strap);
        }

        layers.Add(Curves.Oval(18, 18, 3.8f, 3.8f), Gold, 0.9f);
        // What is left of the rope flies behind its chin.
        layers.Add(Tail.Along((new(17, 22), 1.8f), (new(8, 40), 1.9f), (new(22, 50), 1.9f), (new(16, 64), 1.8f)), Straw, 0.9f);
        foreach (float way in (ReadOnlySpan<float>)[70, 100, 130])
            layers.Add(Limb.Along((new(16, 64), 1), (Limb.From(new(16, 64), way, 8), 0.5f)), Straw, 0.7f);
    }
}
