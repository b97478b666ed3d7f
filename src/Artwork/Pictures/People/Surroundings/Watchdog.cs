using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>A dog that is as late as its master, and hasn't noticed either. In the measures of <see cref="Head"/>.</summary>
internal static class Watchdog
{
    private static readonly SKColor Bone = Bones.Colour, Glow = SKColor.Parse("9CF060");

    /// <summary>It strains at the leash, to the right.</summary>
    public static void Add(Layers layers)
    {
        var far = Bone.Mix(Dusk, 0.3f);
        SKPoint hip = new(34, 186), shoulder = new(92, 128), neck = new(106, 104);
        // It ends in the master's fist, and comes out below.
        layers.AddThread(Curves.Open(new(-2, 87), new(46, 124), new(98, 116)), 2.6f, Red);
        layers.AddThread(Curves.Open(new(-13, 95), new(-15, 102), new(-11, 109)), 2.6f, Red);
        AddLeg(layers, hip, new(66, 200), new(54, 226), new(70, 246), far);
        AddLeg(layers, shoulder, new(118, 140), new(142, 124), new(156, 130), far);
        // The tail is glad.
        for (int i = 0; i < 5; i++)
            Bones.AddBone(layers, Limb.From(new(28, 180), 214 + i * 15, 4 + i * 11), Limb.From(new(28, 180), 220 + i * 15, 12 + i * 11), 3.4f, Bone);
        layers.Add(Tail.Along((hip, 5.6f), (new(58, 148), 5), (shoulder, 5.6f), (neck, 5)), Bone.Mix(Dusk, 0.14f));
        for (int i = 4; i >= 0; i--)
        {
            var spine = Limb.Towards(new(62, 148), new(94, 124), i * 0.25f);
            layers.Add(Tail.Along((spine, 3.4f), (spine + new SKPoint(13, 12), 3.6f), (spine + new SKPoint(17, 30 - i), 3.2f),
                (spine + new SKPoint(8, 38 - i * 2), 2.4f)), Bone, 0.9f);
        }

        AddLeg(layers, hip, new(56, 208), new(34, 226), new(46, 246), Bone);
        AddLeg(layers, shoulder + new SKPoint(-2, 6), new(112, 160), new(140, 152), new(152, 164), Bone);
        layers.Add(Curves.Oval(hip, 11, 12), Bone);
        AddHead(layers);
        layers.Add(Limb.Along((new(92, 106), 5), (new(116, 118), 5)), Red);
        foreach (float share in (ReadOnlySpan<float>)[0.1f, 0.5f, 0.9f])
        {
            var stud = Limb.Towards(new(92, 106), new(116, 118), share);
            layers.Add(Polygon.Of([stud + new SKPoint(-3, -1), stud + new SKPoint(4, 2), stud + new SKPoint(-2, 10)]), Steel, 0.8f);
        }
    }

    private static void AddLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint hock, SKPoint toe, SKColor colour)
    {
        Bones.AddBone(layers, hip, knee, 5.4f, colour);
        Bones.AddBone(layers, knee, hock, 4.6f, colour);
        Bones.AddBone(layers, hock, toe, 4, colour);
        float way = Limb.Direction(hock, toe);
        foreach (float turn in (ReadOnlySpan<float>)[-34, 0, 34])
            layers.Add(Limb.Along((toe, 3), (Limb.From(toe, way + turn, 12), 0.8f)), colour, 0.8f);
    }

    private static void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(110, 100), new(122, 108), new(140, 122), new(156, 124), new(160, 118), new(160, 118), new(154, 130), new(138, 132), new(118, 120)),
            Bone.Mix(Dusk, 0.16f));
        foreach (float x in (ReadOnlySpan<float>)[132, 141, 150])
            layers.Add(Polygon.Of([new(x - 3, 119 + (x - 132) * 0.14f), new(x + 3, 121 + (x - 132) * 0.14f), new(x + 2, 110)]), Linen, 0.7f);
        layers.Add(Polygon.Of([new(100, 78), new(94, 54), new(112, 70)]), Bone.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(96, 92), new(98, 74), new(114, 68), new(130, 74), new(146, 82), new(166, 86), new(172, 94), new(168, 102), new(150, 103),
            new(132, 104), new(118, 112), new(102, 108)), Bone);
        layers.Tint(Curves.Closed(new(160, 88), new(170, 88), new(170, 95), new(162, 94)), Ink);
        layers.Tint(Curves.Closed(new(112, 84), new(120, 78), new(132, 84), new(128, 94), new(116, 94)), Ink);
        layers.Tint(Curves.Oval(123, 87, 3.6f, 3.8f), Glow);
        layers.AddGlow(new(123, 87), 16, Glow.Fade(0.6f));
        foreach (var (x, length) in (ReadOnlySpan<(float, float)>)[(164, 15), (154, 8), (146, 9), (138, 8)])
            layers.Add(Polygon.Of([new(x - 3.4f, 101), new(x + 3.4f, 101), new(x - 1, 101 + length)]), Linen, 0.7f);
        layers.Pen((new(104, 100), new(118, 102), new(130, 98), 1.6f));
    }
}
