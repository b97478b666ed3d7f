using System.Collections.Concurrent;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>An outline taken apart, in its own measures: the pieces that it is made of, and all that it covers.</summary>
/// <param name="Pieces">Each without its openings, the largest first.</param>
/// <param name="Silhouette">The pieces with their openings closed, except for the wide ones.</param>
/// <param name="WideOpenings">As within a ring or a bottle: what lies behind shows through them.</param>
internal sealed record Anatomy(IReadOnlyList<Anatomy.Piece> Pieces, SKPath Silhouette, IReadOnlyList<SKPath> WideOpenings)
{
    /// <summary>An opening of more than this share of the whole outline's square is no part of the body.</summary>
    private const float WideOpening = 0.13f;

    private const int Samples = 32;

    private static readonly ConcurrentDictionary<string, Anatomy> Known = new();

    public static Anatomy Of(string glyph) => Known.GetOrAdd(glyph, name => Study(Glyphs.Get(name)));

    private static Anatomy Study(SKPath outline)
    {
        var side = MathF.Max(outline.TightBounds.Width, outline.TightBounds.Height);
        var contours = Contours(outline).OrderByDescending(contour => MathF.Abs(contour.Area)).ToList();
        // The largest contour is an outer one, and openings run the other way round.
        var outwards = MathF.Sign(contours[0].Area);
        var pieces = new List<Piece>();
        var wideOpenings = new List<SKPath>();
        using var silhouette = new SKPathBuilder();
        foreach (var (path, area) in contours)
        {
            var share = area * outwards / (side * side);
            if (share is > 0 or < -WideOpening) silhouette.AddPath(path);
            if (share > 0) pieces.Add(new Piece(path, path.TightBounds, share));
            else if (share < -WideOpening) wideOpenings.Add(path);
            else path.Dispose();
        }

        var whole = silhouette.Detach();
        _ = whole.TightBounds; // computed now, so that threads only read the shared path
        return new Anatomy(pieces, whole, wideOpenings);
    }

    private static IEnumerable<(SKPath Path, float Area)> Contours(SKPath outline)
    {
        using var measure = new SKPathMeasure(outline, forceClosed: true);
        do
        {
            using var builder = new SKPathBuilder();
            if (!measure.GetSegment(0, measure.Length, builder, true)) continue;

            builder.Close();
            yield return (builder.Detach(), SignedArea(measure));
        }
        while (measure.NextContour());
    }

    private static float SignedArea(SKPathMeasure contour)
    {
        var twice = 0f;
        var last = contour.GetPosition(0);
        for (var i = 1; i <= Samples; i++)
        {
            var next = contour.GetPosition(contour.Length * i / Samples);
            twice += last.X * next.Y - next.X * last.Y;
            last = next;
        }
        return twice / 2;
    }

    /// <param name="Share">Its area as a share of the whole outline's square.</param>
    public sealed record Piece(SKPath Path, SKRect Bounds, float Share);
}
