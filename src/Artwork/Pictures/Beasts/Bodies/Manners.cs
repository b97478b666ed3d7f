using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What a mantis needs that eats nobody without a napkin.</summary>
internal static class Manners
{
    private static readonly SKColor China = SKColor.Parse("FBF6EC"), Cloth = SKColor.Parse("3F68B4");

    /// <summary>Tied behind the neck, and what it keeps clean.</summary>
    public static void AddNapkin(Layers layers, SKColor coat)
    {
        layers.Add(Curves.Closed([.. Mirror((6, -18), (18, -6), (24, 12), (20, 40), (28, 70), (30, 100), (12, 108))]), coat.Mix(Dusk, 0.18f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 8, -4), P(side, 20, -18), P(side, 31, -20), P(side, 31, -20), P(side, 28, -8), P(side, 14, 2)), Cloth);
        layers.Add(Curves.Closed([.. Mirror((8, -8), (26, -4), (35, 24), (31, 50), (4, 76))]), Cloth);
        layers.Trim(Curves.Open(P(-1, 30, 0), P(-1, 31, 24), P(-1, 27, 48), P(1, 0, 71), P(1, 27, 48), P(1, 31, 24), P(1, 30, 0)), 2.6f, China);
        layers.Fold((P(-1, 10, -6), P(-1, 14, 20), P(-1, 8, 50), 5), (P(1, 10, -6), P(1, 14, 20), P(1, 8, 50), 5));
    }

    /// <summary>A small one, laid for one.</summary>
    public static void AddTable(Layers layers)
    {
        layers.Add(Curves.Closed(
            [.. Mirror((20, 84), (50, 92), (50, 92), (54, 116), (59, 134), (59, 134), (40, 138), (20, 135), (6, 138))]), Red);
        layers.Fold(
            (P(-1, 44, 104), P(-1, 46, 120), P(-1, 48, 136), 6), (P(-1, 18, 110), P(-1, 20, 122), P(-1, 19, 136), 6),
            (P(1, 18, 110), P(1, 20, 122), P(1, 19, 136), 6), (P(1, 44, 104), P(1, 46, 120), P(1, 48, 136), 6));
        layers.Add(Curves.Oval(1, 93, 51, 15), Red.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Oval(1, 93, 25, 9), China, 0.9f);
        layers.Trim(Curves.Oval(1, 93, 22, 7.4f), 1.4f, Gold);
        layers.Add(Curves.Closed(P(-1, 33, 102), P(-1, 30, 102), P(-1, 30, 92), P(-1, 31, 82), P(-1, 35, 86), P(-1, 34.6f, 93)), Steel, 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[30, 33, 36])
            layers.Add(Limb.Along((P(1, x, 92), 0.9f), (P(1, x - 0.6f, 83), 0.7f)), Steel, 0.7f);
        layers.Add(Limb.Along((P(1, 33, 92), 2.4f), (P(1, 33.6f, 95), 1.2f), (P(1, 34.6f, 103), 1.4f)), Steel, 0.8f);
    }
}
