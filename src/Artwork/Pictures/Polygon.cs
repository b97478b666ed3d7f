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

    /// <summary>From corner to corner, without an end that meets the beginning.</summary>
    public static SKPath Line(params SKPoint[] corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, false);
        return builder.Detach();
    }

    public static SKPath Of(SKRect area) =>
        Of(new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom));
}
