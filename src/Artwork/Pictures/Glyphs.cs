using System.Collections.Concurrent;
using Artwork.Pictures.Figures;
using Material.Icons;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// Outlines that pictures are built from. A name in small letters is one of the <see cref="Outlines"/>, such as "wolf-head";
/// all others are signs of the interface or beasts of our heraldry.
/// </summary>
internal static class Glyphs
{
    // Both lists have the same order. To parse each of the thousands of names takes a hundred times longer.
    private static readonly Dictionary<string, MaterialIconKind> Kinds = Enum.GetNames<MaterialIconKind>()
        .Zip(Enum.GetValues<MaterialIconKind>()).ToDictionary(kind => kind.First, kind => kind.Second, StringComparer.OrdinalIgnoreCase);

    private static readonly ConcurrentDictionary<string, SKPath> Paths = new();

    public static bool Has(string name) => Kinds.ContainsKey(name) || Heraldry.Has(name) || Outlines.Has(name);

    /// <summary>The glyph as large as fits into an area, centred and turned.</summary>
    public static SKPath Fit(string name, SKRect area, float turn = 0)
    {
        var path = Get(name);
        var place = Placing(path.TightBounds, area, turn);
        using var builder = new SKPathBuilder { FillType = path.FillType };
        builder.AddPath(path, in place);
        return builder.Detach();
    }

    /// <summary>Takes what lies within the bounds to the middle of an area, as large as fits.</summary>
    public static SKMatrix Placing(SKRect bounds, SKRect area, float turn)
    {
        float scale = MathF.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        return SKMatrix.CreateTranslation(area.MidX, area.MidY)
            .PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(scale, scale))
            .PreConcat(SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY));
    }

    /// <summary>The outline in its own measures. All threads share it: don't change it or dispose of it.</summary>
    public static SKPath Get(string name) => Paths.GetOrAdd(name, n =>
    {
        var path = Outlines.Find(n) ?? Heraldry.Find(n) ?? SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(
            Kinds.TryGetValue(n, out var kind) ? kind : throw new FormatException($"there is no glyph \"{n}\"")));
        _ = path.TightBounds; // computed now, so that threads only read the shared path
        return path;
    });
}
