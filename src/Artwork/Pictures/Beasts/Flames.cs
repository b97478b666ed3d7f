using SkiaSharp;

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
        {
            SKPoint a = P(from), b = P(bend), c = P(neck), end = P(tip);
            float way = Limb.Direction(a, b) + 90, later = Limb.Direction(b, c) + 90;
            layers.Add(Curves.Closed(Limb.From(a, way, 17 * size), Limb.From(b, later, 17 * size), Limb.From(c, later, 9 * size), end, end, Limb.From(c, later, -10 * size), Limb.From(b, later, -17 * size), Limb.From(a, way, -17 * size)), colour, 0.8f);
        }

        SKPoint P(SKPoint place) => new(root.X + place.X * size, root.Y + place.Y * size);
    }
}
