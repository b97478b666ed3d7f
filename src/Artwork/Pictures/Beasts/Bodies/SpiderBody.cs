using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A spider that comes towards the viewer, with fur on its back and more eyes than anyone needs.</summary>
internal sealed class SpiderBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKPoint[][] Legs =
    [
        [new(12, 8), new(34, -38), new(58, -16), new(70, 58)],
        [new(14, 14), new(46, -12), new(58, 18), new(56, 62)],
        [new(14, 20), new(34, 6), new(43, 30), new(38, 64)],
    ];

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.45f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => beast.Has("tying") ? Tying.Foot : 60;

    public void Add(Layers layers)
    {
        foreach (var leg in beast.Has("tying") ? Tying.Legs : Legs)
        {
            foreach (float side in Sides)
                AddLeg(layers, side, leg);
        }

        layers.Add(Curves.Closed([.. Round(0, -18, 29, 27, 16, 4)]), coat);
        Fur.Lay(layers, beast.Seed, 80, 8, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(0, -18), way, 6 + 20 * chance.NextSingle()), way);
        }, 1.2f);
        // An hourglass on its back.
        layers.Tint(Curves.Closed(new(-9, -40), new(9, -40), new(2, -27), new(8, -16), new(-8, -16), new(-2, -27)), pale);
        layers.Tint(Curves.Closed(new(-26, 0), new(26, 0), new(24, -12), new(0, -16), new(-24, -12)), Dusk.Fade(0.4f));

        layers.Add(Curves.Closed([.. Round(0, 12, 20, 18, 12, 3)]), coat.Mix(SKColors.White, 0.06f));
        Fur.Lay(layers, beast.Seed + 1, 50, 6, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(0, 12), way, 8 + 10 * chance.NextSingle()), way);
        });
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 1, 20), P(side, 9, 19), P(side, 12, 27), P(side, 9, 35), P(side, 4, 37), P(side, 1, 32)), coat.Mix(pale, 0.35f), 0.8f);
            layers.Dent(Curves.Oval(side * 7.4f + 1, 12, 7, 7), 0.6f);
        }

        if (!beast.Has("tying"))
            return;
        Tying.Add(layers);
        foreach (float side in Sides)
            AddLeg(layers, side, [new(14, 24), new(40, 22), new(48, 42), new(33, 42)]);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var edge = Brush.Solid(Ink).Line(1.6f);
        using var fang = Brush.Down(33, 47, SKColor.Parse("FFF6E0"), SKColor.Parse("C89A6A"));
        foreach (float side in Sides)
        {
            using var tooth = Curves.Closed(
                P(side, 8.6f, 34), P(side, 8.6f, 34), P(side, 9, 41), P(side, 4, 48),
                P(side, 4, 48), P(side, 4.6f, 41), P(side, 4, 36), P(side, 4, 36));
            canvas.DrawPath(tooth, edge);
            canvas.DrawPath(tooth, fang);
        }

        var colour = beast.ColourOf("eyes", SKColor.Parse("F03818"));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(7.4f, 12, 5.4f), (16, 7, 2.8f), (9.6f, 1.4f, 2.4f), (3.2f, 2.6f, 1.9f)])
        {
            foreach (float side in Sides)
                BeastEye.Draw(
                    canvas, (across, down) => P(side, x + across, y + down), size, 0, size, colour, size > 4 ? 0.5f : 0.4f, beast.Glows && size > 4);
        }
    }

    private void AddLeg(Layers layers, float side, SKPoint[] leg)
    {
        var joints = leg.Select(p => P(side, p.X, p.Y)).ToArray();
        layers.Add(Limb.Along((joints[0], 4.4f), (joints[1], 4), (joints[2], 3.2f), (joints[3], 1)), coat.Mix(Dusk, side > 0 ? 0.24f : 0.12f));
        for (int i = 1; i < 3; i++)
            layers.Tint(Curves.Oval(joints[i], 5.4f, 5.4f), dark);
    }

    /// <summary>The points of a disc with a fringe.</summary>
    private static IEnumerable<SKPoint> Round(float x, float y, float across, float down, int tufts, float length)
    {
        for (int i = 0; i < tufts; i++)
        {
            float way = i * 360f / tufts, next = way + 250f / tufts;
            yield return new(x + MathF.Cos(way * MathF.PI / 180) * across, y + MathF.Sin(way * MathF.PI / 180) * down);
            var tip = new SKPoint(x + MathF.Cos(next * MathF.PI / 180) * (across + length), y + MathF.Sin(next * MathF.PI / 180) * (down + length));
            yield return tip;
            yield return tip;
        }
    }
}
