using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Points sorted into squares, so that asking what is near needn't look at them all: a map asks ten thousand times.</summary>
internal sealed class PointGrid(IEnumerable<SKPoint> points)
{
    private const float Side = 50;

    private readonly ILookup<(int Column, int Row), SKPoint> squares = points.ToLookup(static point => (SquareOf(point.X), SquareOf(point.Y)));

    /// <summary>Whether one of them is nearer than that.</summary>
    public bool HasNear(SKPoint centre, float distance)
    {
        for (int row = SquareOf(centre.Y - distance); row <= SquareOf(centre.Y + distance); row++)
        {
            for (int column = SquareOf(centre.X - distance); column <= SquareOf(centre.X + distance); column++)
            {
                foreach (var point in squares[(column, row)])
                {
                    if (SKPoint.Distance(point, centre) < distance)
                        return true;
                }
            }
        }

        return false;
    }

    private static int SquareOf(float place) => (int)MathF.Floor(place / Side);
}
