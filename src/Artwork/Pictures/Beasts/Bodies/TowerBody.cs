using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A small castle with a heart in its wall.</summary>
internal sealed class TowerBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Red = SKColor.Parse("C8303C");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            AddWall(layers, beast.Seed, stone.Mix(Dusk, 0.14f), P(side, 42, 0).X, 15, -8, 84);
            layers.Add(Polygon.Of([P(side, 22, -8), P(side, 42, -52), P(side, 62, -8)]), Red.Mix(Dusk, side > 0 ? 0.2f : 0));
            AddPennant(layers, P(side, 42, -50));
        }

        AddWall(layers, beast.Seed, stone, 1, 28, -34, 84);
        layers.Add(Polygon.Of([new(-34, -36), new(36, -36), new(31, -24), new(-29, -24)]), stone.Mix(Dusk, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-28, -9, 11, 30])
            layers.Add(Polygon.Of([new(x - 7, -56), new(x + 7, -56), new(x + 7, -36), new(x - 7, -36)]), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-36, -44), new(38, -44), new(38, -32), new(-36, -32)]), stone.Mix(SKColors.White, 0.06f));
        layers.Add(Curves.Closed(
            new(1, 38), new(1, 38), new(-24, 14), new(-24, -8), new(-8, -13), new(1, -2), new(1, -2), new(10, -13), new(26, -8), new(26, 14)), Gold);
        layers.Add(Curves.Closed(
            new(1, 32), new(1, 32), new(-19, 12), new(-19, -5), new(-7, -8), new(1, 3), new(1, 3), new(9, -8), new(21, -5), new(21, 12)), Red, 0.8f);
        layers.Tint(Curves.Oval(-9, 2, 4.4f, 3.4f), SKColors.White.Fade(0.6f));
    }

    public void DrawFeatures(SKCanvas canvas) => Light.Glow(canvas, new(1, 10), 40, SKColor.Parse("FF7088").Fade(0.4f));

    /// <summary>Rows of blocks, no two alike.</summary>
    public static void AddWall(Layers layers, int seed, SKColor stone, float middle, float half, float top, float foot)
    {
        var chance = new Random(seed + (int)middle);
        layers.Add(Polygon.Of([new(middle - half, top), new(middle + half, top), new(middle + half * 1.12f, foot), new(middle - half * 1.12f, foot)]),
            stone);
        for (int row = 0; top + row * 12 < foot; row++)
        {
            float y = top + row * 12;
            layers.Cut(Curves.Open(new(middle - half * 1.2f, y), new(middle, y + 1), new(middle + half * 1.2f, y)), 0.9f);
            for (float x = middle - half * 1.2f + row % 2 * 8; x < middle + half * 1.2f; x += 16)
            {
                layers.Cut(Curves.Open(new(x, y), new(x, y + 12)), 0.9f);
                if (chance.Next(3) == 0)
                    layers.Tint(
                        Polygon.Of([new(x + 1, y + 1), new(x + 15, y + 1), new(x + 15, y + 11), new(x + 1, y + 11)]),
                        Dusk.Fade(0.1f + 0.14f * chance.NextSingle()));
            }
        }
    }

    private static void AddPennant(Layers layers, SKPoint top)
    {
        layers.Add(Limb.Along((top, 1.4f), (top + new SKPoint(0, -22), 1.2f)), Gold, 0.8f);
        layers.Add(Polygon.Of([top + new SKPoint(1, -22), top + new SKPoint(18, -16), top + new SKPoint(1, -10)]), SKColor.Parse("3F78C4"), 0.9f);
    }
}
