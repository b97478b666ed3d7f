using SkiaSharp;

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
}
