using System.Collections.Concurrent;
using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>An outline taken apart, in its own measures: the pieces that it is made of, and all that it covers.</summary>
/// <param name="Pieces">Each without its openings, the largest first.</param>
/// <param name="Silhouette">The pieces with their openings closed, except for the wide ones.</param>
/// <param name="WideOpenings">As within a ring or a bottle: what lies behind shows through them.</param>
/// <param name="Openings">All others, such as eyes and mouths, the largest first.</param>
internal sealed record Anatomy(
    IReadOnlyList<Anatomy.Piece> Pieces, SKPath Silhouette, IReadOnlyList<Anatomy.Piece> WideOpenings, IReadOnlyList<Anatomy.Piece> Openings)
{
    /// <summary>An opening of more than this share of the whole outline's square is no part of the body.</summary>
    private const float WideOpening = 0.13f;

    private const int Samples = 32;

    private static readonly ConcurrentDictionary<string, Anatomy> Known = new();

    public static Anatomy Of(string glyph) => Known.GetOrAdd(glyph, name => Study(Glyphs.Get(name)));

    private static Anatomy Study(SKPath outline)
    {
        float side = MathF.Max(outline.TightBounds.Width, outline.TightBounds.Height);
        var pieces = new List<Piece>();
        var wideOpenings = new List<Piece>();
        var openings = new List<Piece>();
        using var silhouette = new SKPathBuilder();
        foreach (var (path, area, isFilled) in Contours(outline).OrderByDescending(contour => MathF.Abs(contour.Area)))
        {
            float share = MathF.Abs(area) / (side * side);
            if (!isFilled && share <= WideOpening)
            {
                openings.Add(new Piece(path, path.TightBounds, share));
                continue;
            }

            // In the silhouette all pieces run one way round and the openings the other.
            if (area > 0 == isFilled)
                silhouette.AddPath(path);
            else
                silhouette.ReverseAddPath(path);
            if (isFilled)
                pieces.Add(new Piece(path, path.TightBounds, share));
            else
                wideOpenings.Add(new Piece(path, path.TightBounds, share));
        }

        var whole = silhouette.Detach();
        _ = whole.TightBounds; // computed now, so that threads only read the shared path
        return new Anatomy(pieces, whole, wideOpenings, openings);
    }

    private static IEnumerable<(SKPath Path, float Area, bool IsFilled)> Contours(SKPath outline)
    {
        using var measure = new SKPathMeasure(outline, forceClosed: true);
        do
        {
            using var builder = new SKPathBuilder();
            if (!measure.GetSegment(0, measure.Length, builder, true))
                continue;

            builder.Close();
            float area = SignedArea(measure);
            yield return (builder.Detach(), area, IsFilled(measure, MathF.Sign(area), outline));
        }
        while (measure.NextContour());
    }

    /// <summary>Whether the body lies just inside a contour. Its direction doesn't say: mirrored pieces run the other way.</summary>
    private static bool IsFilled(SKPathMeasure contour, int direction, SKPath outline)
    {
        const int Probes = 5;
        float step = direction * outline.TightBounds.Width / 500;
        int hits = 0;
        for (int i = 0; i < Probes; i++)
        {
            contour.GetPositionAndTangent(contour.Length * (i + 0.4f) / Probes, out var place, out var ahead);
            if (outline.Contains(place.X - ahead.Y * step, place.Y + ahead.X * step))
                hits++;
        }

        return hits > Probes / 2;
    }

    private static float SignedArea(SKPathMeasure contour)
    {
        float twice = 0f;
        var last = contour.GetPosition(0);
        for (int i = 1; i <= Samples; i++)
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
