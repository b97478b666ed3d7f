using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A whole herd's charge, by somebody who came alone and wears the number one.</summary>
internal static class Stampede
{
    public static readonly Errand Errand = new(106, AddBody, AddBefore) { Core = (-74, 74) };

    private static readonly SKColor Dust = SKColor.Parse("D8BE98"), Hoof = SKColor.Parse("4A3440");

    private static void AddBody(Layers layers, Coat coat)
    {
        AddDust(layers, (-64, 78, 18), (62, 74, 20), (-48, 92, 16), (46, 92, 15), (0, 92, 18));
        layers.Add(Tail.Along((new(-36, 4), 4), (new(-58, -10), 3.4f), (new(-62, -34), 2.6f)), coat.Own);
        layers.Add(Curves.Closed(new(-64, -26), new(-56, -34), new(-60, -48), new(-74, -58), new(-74, -58), new(-76, -42)), coat.Dark);
        layers.Add(Curves.Closed(
            new(-26, -34), new(28, -34), new(52, -20), new(57, 8), new(46, 38), new(34, 58), new(16, 68), new(-16, 68), new(-34, 58), new(-46, 38),
            new(-56, 8),
            new(-50, -20)),
            coat.Own.Mix(Dusk, 0.16f));
        Fur.Lay(layers, coat.Seed + 1, 70, 9, chance => (new SKPoint(chance.NextSingle() * 100 - 50, -24 + chance.NextSingle() * 90), 90));
        coat.AddHeadShadow(layers, coat.Own);
        // One hoof is down, the other one on its way to the viewer.
        layers.Add(Tail.Along((new(30, 44), 15), (new(34, 68), 10), (new(34, 88), 9)), coat.Own, joint: new(30, 44));
        layers.Add(Polygon.Of([new(24, 88), new(44, 88), new(50, 105), new(19, 105)]), Hoof);
        layers.Cut(Curves.Open(new(34, 90), new(34, 105)), 1.4f);
        layers.Add(Tail.Along((new(-30, 44), 15), (new(-44, 56), 13), (new(-46, 72), 11)), coat.Own, joint: new(-30, 44));
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(
                new(-46 + side * 0.6f, 70), new(-46 + side * 12, 68), new(-46 + side * 16, 80), new(-46 + side * 12, 94), new(-46 + side * 3, 94),
                new(-46 + side * 0.6f, 82)), Hoof);
        AddDust(layers, (-70, 98, 12), (68, 98, 13), (8, 102, 10), (-18, 101, 9));
    }

    /// <summary>She is the first, the last and all the others.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
            layers.Add(Limb.Along((new(1 + side * 17, 56), 1.4f), (new(1 + side * 28, 34), 1.4f)), Red, 0.8f);
        layers.Add(Polygon.Of([new(-20, 54), new(24, 53), new(26, 92), new(-21, 93)]), Linen.Mix(SKColors.White, 0.6f));
        layers.Trim(Curves.Open(new(-24, 58), new(28, 57)), 5, Red);
        layers.Add(Polygon.Of([new(-7, 70), new(2, 63), new(8, 63), new(8, 82), new(13, 82), new(13, 88), new(-6, 88), new(-6, 82), new(-1, 82),
            new(-1, 72), new(-4, 74)]), Ink, 0);
    }

    private static void AddDust(Layers layers, params ReadOnlySpan<(float X, float Y, float Size)> puffs)
    {
        foreach (var (x, y, size) in puffs)
            layers.Add(Puff.Of(x, y, size), Dust, 0.9f);
    }
}
