using System.Collections.Concurrent;
using Material.Icons;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Outlines of the icons that pictures are built from, found by name whatever the letter case.</summary>
internal static class Glyphs
{
    private static readonly Dictionary<string, MaterialIconKind> Kinds = Enum.GetNames<MaterialIconKind>()
        .ToDictionary(name => name, Enum.Parse<MaterialIconKind>, StringComparer.OrdinalIgnoreCase);

    private static readonly ConcurrentDictionary<MaterialIconKind, SKPath> Paths = new();

    public static bool Has(string name) => Kinds.ContainsKey(name);

    /// <summary>The glyph as large as fits into an area, centred and turned.</summary>
    public static SKPath Fit(string name, SKRect area, float turn = 0)
    {
        var path = Get(name);
        var bounds = path.TightBounds;
        var centre = new SKPoint(bounds.MidX, bounds.MidY);
        var scale = MathF.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        var place = SKMatrix.CreateTranslation(area.MidX, area.MidY)
            .PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(scale, scale))
            .PreConcat(SKMatrix.CreateTranslation(-centre.X, -centre.Y));
        using var builder = new SKPathBuilder();
        builder.AddPath(path, in place);
        return builder.Detach();
    }

    private static SKPath Get(string name)
    {
        var kind = Kinds.GetValueOrDefault(name, MaterialIconKind.StarFourPoints);
        return Paths.GetOrAdd(kind, k =>
        {
            var path = SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(k));
            _ = path.Bounds; // computed now, so that threads only read the shared path
            return path;
        });
    }
}
