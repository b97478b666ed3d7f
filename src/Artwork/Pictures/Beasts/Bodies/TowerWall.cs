using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Of towers and castles with a life of their own.</summary>
internal static class TowerWall
{
    /// <summary>Rows of blocks, no two alike.</summary>
    public static void Add(Layers layers, int seed, SKColor stone, float middle, float half, float top, float foot)
    {
        var chance = new Random(seed + (int)middle);
        layers.Add(Polygon.Of([new(middle - half, top), new(middle + half, top), new(middle + half * 1.12f, foot), new(middle - half * 1.12f, foot)]),
            stone);
        for (int row = 0; top + row * 12 < foot; row++)
        {
            float y = top + row * 12;
            float reach = half * (1 + 0.12f * (y - top) / (foot - top));
            layers.Cut(Curves.Open(new(middle - reach, y), new(middle, y + 1), new(middle + reach, y)), 0.9f);
            for (float x = middle - half * 1.2f + row % 2 * 8; x < middle + half * 1.2f; x += 16)
            {
                if (MathF.Abs(x - middle) < reach - 1)
                    layers.Cut(Curves.Open(new(x, y), new(x, MathF.Min(y + 12, foot))), 0.9f);
                if (chance.Next(3) == 0)
                    layers.Tint(
                        Polygon.Of([new(x + 1, y + 1), new(x + 15, y + 1), new(x + 15, y + 11), new(x + 1, y + 11)]),
                        Dusk.Fade(0.1f + 0.14f * chance.NextSingle()));
            }
        }
    }
}
