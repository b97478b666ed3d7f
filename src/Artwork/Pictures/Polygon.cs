using SkiaSharp;

namespace Artwork.Pictures;

internal static class Polygon
{
    /// <summary>The closed outline through these corners.</summary>
    public static SKPath Of(params SKPoint[] corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        return builder.Detach();
    }
}
