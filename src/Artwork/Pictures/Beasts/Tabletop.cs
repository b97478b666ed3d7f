using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>A table as wide as any frame, for what is small or has been served.</summary>
internal static class Tabletop
{
    private const float End = 180, Low = 260;

    /// <param name="back">Where its farther edge is.</param>
    /// <param name="front">Where the nearer one is, below which it is seen from the front.</param>
    public static void Add(Layers layers, float back, float front, SKColor top, SKColor side, SKColor trim)
    {
        layers.IsLoose = true;
        layers.Add(Polygon.Of([new(-End, back), new(End, back), new(End, front), new(-End, front)]), top);
        layers.Add(Polygon.Of([new(-End, front), new(End, front), new(End, Low), new(-End, Low)]), side);
        layers.Trim(Curves.Open(new(-End, front + 4), new(End, front + 4)), 7, trim);
        layers.IsLoose = false;
    }
}
