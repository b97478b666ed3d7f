using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>A throne that goes wherever its king wants, so that he needn't get up. In the measures of <see cref="Head"/>.</summary>
internal static class Prowler
{
    private static readonly SKColor Ember = SKColor.Parse("FF7A28"), Maw = SKColor.Parse("5A1024");

    /// <summary>All that is behind whoever sits on it.</summary>
    public static void Add(Layers layers)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            AddLeg(layers, new(side * 54, 180), new(side * 74, 206), new(side * 62, 238), side, Gold.Mix(Dusk, 0.34f));
            layers.Add(Tail.Along((new(side * 58, -30), 13), (new(side * 84, -62), 11), (new(side * 96, -104), 7), (new(side * 78, -142), 1)), Horn);
            foreach (float share in (ReadOnlySpan<float>)[0.2f, 0.5f, 0.8f])
                layers.Cut(Curves.Open(
                    new(side * (62 + 26 * share), -64 - 30 * share), new(side * (84 + 10 * share), -52 - 30 * share),
                    new(side * (100 + 8 * share), -60 - 36 * share)), 1);
        }

        layers.Add(Curves.Closed(
            new(-70, 216), new(-70, 216), new(-72, 20), new(-78, -38), new(-54, -64), new(-30, -74), new(0, -118), new(30, -74), new(54, -64),
            new(78, -38), new(72, 20), new(70, 216), new(70, 216)), Gold);
        layers.Polish(0.4f);
        layers.Add(Curves.Closed(
            new(-56, 190), new(-56, 190), new(-57, 16), new(-58, -28), new(-38, -50), new(0, -72), new(38, -50), new(58, -28), new(57, 16),
            new(56, 190), new(56, 190)), Red);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(40, -24), (46, 4), (46, 34), (46, 64)])
            {
                layers.Dent(Curves.Oval(side * x, y, 6, 6), 0.4f);
                layers.Add(Curves.Oval(side * x, y, 2.8f, 2.8f), Gold, 0.8f);
            }
        }

        // One leg stands, the other is on its way.
        AddLeg(layers, new(-82, 136), new(-98, 188), new(-88, 236), -1, Gold.Mix(Dusk, 0.08f));
        AddLeg(layers, new(84, 136), new(124, 164), new(126, 206), 1, Gold.Mix(Dusk, 0.08f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Limb.Along((new(side * 58, 112), 11), (new(side * 78, 116), 13)), Red);
            AddHead(layers, new(side * 96, 116), side);
        }
    }

    /// <summary>He doesn't leave anything to chance.</summary>
    public static void AddBelt(Layers layers)
    {
        SKPoint shoulder = new(-50, 14), left = new(-62, 104), right = new(62, 104);
        foreach (var line in (SKPoint[][])[
            [shoulder, new(-34, 26), new(-8, 70), new(34, 116)], [left, new(-40, 114), new(0, 122), new(40, 114), right],
        ])
        {
            layers.Cut(Curves.Open(line), 11.4f);
            layers.Cut(Curves.Open(line), 9, Iron);
            layers.Cut(Curves.Open(line), 1, Iron.Mix(SKColors.White, 0.4f));
        }

        // Bolted to the throne.
        foreach (var bolt in (ReadOnlySpan<SKPoint>)[shoulder, left, right])
            layers.Add(Curves.Oval(bolt, 7.4f, 7.4f), Gold);
        layers.Add(Polygon.Of([new(20, 104), new(42, 106), new(41, 126), new(19, 124)]), Steel);
        layers.Add(Polygon.Of([new(25, 109), new(37, 110), new(36.4f, 118), new(24.4f, 117)]), Red, 0.8f);
    }

    private static void AddLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint foot, float side, SKColor gold)
    {
        layers.Add(Tail.Along((hip, 19), (Limb.Towards(hip, knee, 0.6f), 17), (knee, 12), (foot, 10)), gold);
        SKPoint At(float x, float y) => foot + new SKPoint(side * x, y);
        foreach (float x in (ReadOnlySpan<float>)[-8, 18, 5])
        {
            layers.Add(
                Curves.Closed(At(x + 3, 3), At(x + 3, 3), At(x + 12, 6), At(x + 14, 17), At(x + 14, 17), At(x + 4, 12)), Ink.Mix(Steel, 0.3f), 0.8f);
            layers.Add(Curves.Oval(At(x, 6), 8.4f, 7.6f), gold.Mix(SKColors.White, 0.06f), 0.9f);
        }
    }

    /// <summary>A lion's, in place of an armrest.</summary>
    private static void AddHead(Layers layers, SKPoint middle, float side)
    {
        using var moved = layers.Transform(SKMatrix.CreateTranslation(middle.X, middle.Y).PreConcat(SKMatrix.CreateScale(side * 1.5f, 1.5f)));
        layers.Add(Curves.Closed([.. Enumerable.Range(0, 12).SelectMany(i => (SKPoint[])[
            Limb.From(default, i * 30, 27), Limb.From(default, i * 30 + 14, 33), Limb.From(default, i * 30 + 24, 36),
            Limb.From(default, i * 30 + 24, 36),
        ])]), Wood.Mix(Red, 0.2f));
        Fur.Lay(layers, 5, 60, 9, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(default, way, 20 + 7 * chance.NextSingle()), way + 10);
        }, 1.6f);
        foreach (float x in (ReadOnlySpan<float>)[-17, 17])
            layers.Add(Curves.Oval(x, -18, 6, 6), Gold, 0.9f);
        layers.Add(Curves.Closed(new(-18, -16), new(0, -23), new(18, -16), new(21, 4), new(16, 24), new(0, 31), new(-16, 24), new(-21, 4)), Gold);
        layers.Add(Curves.Closed(new(-13, 6), new(0, 3), new(15, 6), new(15, 22), new(2, 30), new(-12, 22)), Maw, 0.9f);
        layers.Tint(Curves.Oval(2, 26, 8, 6), Red.Mix(SKColors.White, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-9, 12])
        {
            layers.Add(Polygon.Of([new(x - 3, 5), new(x + 3, 5), new(x, 18)]), Linen, 0.7f);
            layers.Add(Polygon.Of([new(x * 0.7f - 2, 27), new(x * 0.7f + 2, 27), new(x * 0.7f, 19)]), Linen, 0.7f);
        }

        layers.Add(Curves.Closed(
            new(-13, 6), new(-7, -5), new(2, -9), new(11, -5), new(17, 6), new(9, 10), new(2, 6), new(-5, 10)), Gold.Mix(SKColors.White, 0.2f), 0.9f);
        layers.Add(Curves.Closed(new(-4, -7), new(8, -7), new(4, 0), new(0, 0)), Ink, 0);
        foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(-17, -4), (18, 7)])
        {
            layers.Add(Polygon.Of([new(from, -14), new(to, -7), new((from + to) / 2, -5)]), Ember.Mix(SKColors.White, 0.3f), 0.9f);
            layers.Pen((new(from * 1.06f, -17), new((from + to) / 2, -13), new(to, -8), 2.2f));
            layers.AddGlow(new((from + to) / 2, -8), 12, Ember.Fade(0.6f));
        }
    }
}
