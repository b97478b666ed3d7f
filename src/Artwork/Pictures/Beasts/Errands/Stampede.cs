using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A whole herd's charge and a whole party, by somebody who came alone.</summary>
internal static class Stampede
{
    public static readonly Errand Errand = new(106, AddBody, AddBefore) { Core = (-74, 74) };

    private static readonly SKColor Dust = SKColor.Parse("D8BE98"), Hoof = SKColor.Parse("4A3440"), Blue = SKColor.Parse("3F88D8"),
        Yellow = SKColor.Parse("F8CC48"), Pink = SKColor.Parse("F0609A");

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

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddHat(layers);
        AddBlower(layers);
        foreach (var (x, y, turn, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-50, 6, 20, Yellow), (-66, 24, 70, Blue), (56, -18, 40, Pink), (68, 6, 110, Yellow),
        ])
            layers.Add(Polygon.Of([
                Limb.From(new(x, y), turn, 4.4f), Limb.From(new(x, y), turn + 60, 4.4f), Limb.From(new(x, y), turn + 180, 4.4f),
                Limb.From(new(x, y), turn + 240, 4.4f),
            ]), colour, 0.8f);
    }

    private static void AddHat(Layers layers)
    {
        layers.Add(Polygon.Of([new(-15, -26), new(17, -27), new(6, -70)]), Pink);
        foreach (float y in (ReadOnlySpan<float>)[-32, -46, -60])
            layers.Tint(Polygon.Of([new(-30, y + 3), new(30, y - 6), new(30, y - 1), new(-30, y + 8)]), Yellow);
        layers.Add(Light.Star(new(6, -72), 9, 4.4f, 8), Yellow);
    }

    /// <summary>Blown until it can't get any longer.</summary>
    private static void AddBlower(Layers layers)
    {
        SKPoint from = new(14, 44), to = new(62, 56);
        for (int i = 0; i < 6; i++)
            layers.Add(Limb.Along((Limb.Towards(from, to, i / 6f), 3.4f + i * 0.3f), (Limb.Towards(from, to, (i + 1) / 6f), 3.7f + i * 0.3f)),
                i % 2 == 0 ? Blue : Yellow, 0.9f);
        layers.Add(Curves.Oval(66, 52, 8, 8), Blue);
        layers.Cut(Curves.Open(new(60, 56), new(70, 58), new(71, 49), new(64, 47), new(63, 53), new(67, 54)), 1.3f);
    }

    private static void AddDust(Layers layers, params ReadOnlySpan<(float X, float Y, float Size)> puffs)
    {
        foreach (var (x, y, size) in puffs)
            layers.Add(Puff.Of(x, y, size), Dust, 0.9f);
    }
}
