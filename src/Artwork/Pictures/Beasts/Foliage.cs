using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Leaves, in bunches that bulge by themselves.</summary>
internal static class Foliage
{
    public static void AddClump(Layers layers, int seed, float x, float y, float size, SKColor colour)
    {
        const int Leaves = 11;
        var points = new List<SKPoint>();
        for (int i = 0; i < Leaves; i++)
        {
            float way = i * 360f / Leaves;
            var tip = Limb.From(new(x, y), way + 20, size * 1.08f);
            points.AddRange([Limb.From(new(x, y), way, size * 0.84f), tip, tip]);
        }

        layers.Add(Curves.Closed([.. points]), colour, 0.9f);
        Fur.Lay(layers, seed + (int)(x + y), 20, size * 0.3f, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(x, y), way, size * 0.8f * chance.NextSingle()), way + 40);
        }, 2.2f);
    }

    /// <summary>From edge to edge of a frame, cut by somebody who cares.</summary>
    public static void AddHedge(Layers layers, float top, SKColor colour)
    {
        const float Half = 130, Step = 11;
        var chance = new Random(3);
        var edge = new List<SKPoint> { new(-Half, top + 80), new(-Half, top + 80) };
        for (float x = -Half; x < Half; x += Step)
        {
            var tip = new SKPoint(x + Step * (0.3f + 0.5f * chance.NextSingle()), top - 5 + 4 * chance.NextSingle());
            edge.AddRange([new(x, top + 1), new(x + Step * 0.2f, top - 2), tip, tip]);
        }

        edge.AddRange([new(Half, top + 80), new(Half, top + 80)]);
        layers.Add(Curves.Closed([.. edge]), colour.Mix(Ink, 0.3f));
        foreach (float light in (ReadOnlySpan<float>)[0, 0.12f, 0.26f])
        {
            layers.Tint(Enumerable.Range(0, 150).Select(_ =>
            {
                var stalk = new SKPoint(Half * (2 * chance.NextSingle() - 1), top + 62 * chance.NextSingle());
                float way = -90 + 130 * (chance.NextSingle() - 0.5f), size = 7 + 4 * chance.NextSingle();
                SKPoint middle = Limb.From(stalk, way, size / 2), tip = Limb.From(stalk, way, size);
                return Curves.Closed(stalk, stalk, Limb.From(middle, way + 90, size * 0.32f), tip, tip, Limb.From(middle, way - 90, size * 0.32f));
            }), colour.Mix(SKColors.White, light));
        }
    }
}
