using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>Smooth lines that follow points, as x and y by turns, without touching them.</summary>
internal static class Curves
{
    public static SKPath Closed(params ReadOnlySpan<SKPoint> points)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(Middle(points[^1], points[0]));
        for (int i = 0; i < points.Length; i++)
            builder.QuadTo(points[i], Middle(points[i], points[(i + 1) % points.Length]));
        builder.Close();
        return builder.Detach();
    }

    /// <summary>From the first point to the last.</summary>
    public static SKPath Open(params ReadOnlySpan<SKPoint> points)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0]);
        for (int i = 1; i < points.Length - 1; i++)
            builder.QuadTo(points[i], i == points.Length - 2 ? points[^1] : Middle(points[i], points[i + 1]));
        if (points.Length == 2)
            builder.LineTo(points[1]);
        return builder.Detach();
    }

    public static SKPath Oval(SKPoint middle, float across, float down) => Oval(middle.X, middle.Y, across, down);

    public static SKPath Oval(float x, float y, float across, float down)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new SKRect(x - across, y - down, x + across, y + down));
        return builder.Detach();
    }

    private static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
