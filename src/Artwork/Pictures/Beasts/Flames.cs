using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Fire in tongues.</summary>
internal static class Flames
{
    /// <summary>It burns behind a head.</summary>
    /// <param name="root">Between the shoulders.</param>
    public static void Add(Layers layers, SKPoint root, float size, SKColor edge, SKColor heart)
    {
        AddTongues(layers, root, size, edge);
        AddTongues(layers, root, size * 0.76f, heart);
    }

    /// <summary>A flame from its root to its tip.</summary>
    /// <param name="size">Half its width.</param>
    public static void AddTongue(Layers layers, SKPoint from, SKPoint bend, SKPoint neck, SKPoint tip, float size, SKColor colour)
    {
        float way = Limb.Direction(from, bend) + 90, later = Limb.Direction(bend, neck) + 90;
        layers.Add(Curves.Closed(
            Limb.From(from, way, size), Limb.From(bend, later, size), Limb.From(neck, later, size * 0.53f), tip, tip,
            Limb.From(neck, later, size * -0.59f), Limb.From(bend, later, -size), Limb.From(from, way, -size)), colour, 0.8f);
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
            AddTongue(layers, P(from), P(bend), P(neck), P(tip), 17 * size, colour);

        SKPoint P(SKPoint place) => new(root.X + place.X * size, root.Y + place.Y * size);
    }
}
