using Artwork.Pictures.People;
using SkiaSharp;
using Layers = Artwork.Pictures.People.Layers;

namespace Artwork.Pictures.Beasts;

/// <summary>Fire that burns behind a head.</summary>
internal static class Flames
{
    /// <param name="root">Between the shoulders.</param>
    public static void Add(Layers layers, SKPoint root, float size, SKColor edge, SKColor heart)
    {
        AddTongues(layers, root, size, edge);
        AddTongues(layers, root, size * 0.76f, heart);
    }

    private static void AddTongues(Layers layers, SKPoint root, float size, SKColor colour)
    {
        ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint)> tongues =
        [
            (new(-20, 26), new(-42, 12), new(-46, -12), new(-60, -30)), (new(20, 26), new(44, 12), new(50, -8), new(66, -20)),
            (new(-18, 2), new(-38, -22), new(-36, -48), new(-52, -70)), (new(18, 2), new(38, -20), new(40, -44), new(57, -60)),
            (new(-8, -24), new(-19, -52), new(-11, -74), new(-23, -100)), (new(8, -24), new(15, -52), new(27, -70), new(23, -94)),
        ];
        foreach (var (from, bend, neck, tip) in tongues)
            layers.Add(Tail.Along((P(from), 15 * size), (P(bend), 13 * size), (P(neck), 8 * size), (P(tip), 0.6f)), colour, 0.8f);

        SKPoint P(SKPoint place) => new(root.X + place.X * size, root.Y + place.Y * size);
    }
}
