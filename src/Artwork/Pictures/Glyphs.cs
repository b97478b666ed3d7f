using System.Collections.Concurrent;
using Material.Icons;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Outlines of the icons that pictures are built from, found by name whatever the letter case.</summary>
internal static class Glyphs
{
    private static readonly Dictionary<string, MaterialIconKind> Kinds = Enum.GetNames<MaterialIconKind>()
        .ToDictionary(name => name, Enum.Parse<MaterialIconKind>, StringComparer.OrdinalIgnoreCase);

    private static readonly ConcurrentDictionary<string, SKPath> Paths = new(StringComparer.OrdinalIgnoreCase);

    public static bool Has(string name) => Kinds.ContainsKey(name) || Heraldry.Has(name);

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
        using var builder = new SKPathBuilder { FillType = path.FillType };
        builder.AddPath(path, in place);
        return builder.Detach();
    }

    private static SKPath Get(string name) => Paths.GetOrAdd(name, n =>
    {
        var path = Heraldry.Find(n) ?? SKPath.ParseSvgPathData(
            MaterialIconDataProvider.GetData(Kinds.GetValueOrDefault(n, MaterialIconKind.StarFourPoints)));
        _ = path.TightBounds; // computed now, so that threads only read the shared path
        return path;
    });
}
