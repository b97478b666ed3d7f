using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>
/// An outline fitted into an area and drawn like an illustration: its pieces in the colours of their materials, lit and shaded,
/// with a line of ink around them.
/// </summary>
internal sealed class Figure : IDisposable
{
    /// <summary>Wide enough to close the gaps that part the pieces of a figure.</summary>
    private const float InkWidth = 0.05f;

    /// <summary>A figure that touches this share of a side of its bounds was cut off there.</summary>
    private const float CutShare = 0.4f;

    private const int AuraPixels = 72;

    private readonly string glyph;
    private readonly Anatomy anatomy;
    private readonly SKMatrix place;
    private readonly SKPath body;
    private readonly SKPath silhouette;
    private readonly float size;

    public Figure(string glyph, SKRect area, float turn = 0)
    {
        this.glyph = glyph;
        anatomy = Anatomy.Of(glyph);
        place = Glyphs.Placing(Glyphs.Get(glyph).TightBounds, area, turn);
        body = Glyphs.Fit(glyph, area, turn);
        using var builder = new SKPathBuilder();
        builder.AddPath(anatomy.Silhouette, in place);
        silhouette = builder.Detach();
        Bounds = body.TightBounds;
        size = MathF.Max(Bounds.Width, Bounds.Height);
    }

    public SKRect Bounds { get; }

    /// <summary>Light that shines out from behind the figure, as far as this share of its size.</summary>
    public void DrawAura(SKCanvas canvas, SKColor colour, float reach)
    {
        // Blurring is costly, and what is blurred loses nothing when it is drawn small and then stretched.
        float room = size * (InkWidth / 2 + reach * 2.2f);
        var area = SKRect.Inflate(Bounds, room, room);
        using var small = SKSurface.Create(new SKImageInfo(AuraPixels, AuraPixels));
        small.Canvas.Scale(AuraPixels / area.Width, AuraPixels / area.Height);
        small.Canvas.Translate(-area.Left, -area.Top);
        using (var spread = Brush.Solid(colour).Line(size * (InkWidth + reach)).Blur(size * reach * 0.6f))
            small.Canvas.DrawPath(silhouette, spread);

        using var shape = small.Snapshot();
        canvas.DrawImage(shape, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>A sharp edge of light around the ink, stronger on the side from which it comes.</summary>
    public void DrawBacklight(SKCanvas canvas, SKColor colour, float width, SKPoint towards)
    {
        canvas.Save();
        canvas.Translate(towards.X * size, towards.Y * size);
        using var light = Brush.Solid(colour).Line(size * width);
        canvas.DrawPath(silhouette, light);
        canvas.Restore();
    }

    /// <summary>Whether it ends below in a straight cut, as busts and heads do.</summary>
    public bool IsBust => IsCutBelow(SKRect.Inflate(Bounds, -size * 0.015f, -size * 0.015f));

    /// <summary>Whether it stands on legs: apart from each other near the ground and some way up.</summary>
    public bool HasLegs => PartsAt(0.08f) >= 2 && PartsAt(0.18f) is >= 2 and <= 5 && PartsAt(0.24f) <= 5;

    /// <summary>Whether it rests broadly enough not to fall over, unlike a sun on the tip of a ray.</summary>
    public bool CanRest
    {
        get
        {
            var touching = Across(0.02f).ToList();
            int first = touching.IndexOf(true), last = touching.LastIndexOf(true);
            return last - first > touching.Count * 0.2f;
        }
    }

    /// <summary>The shadow that the figure casts forwards on flat ground, leaning by a share of its height.</summary>
    public void DrawShadow(SKCanvas canvas, SKColor colour, float lean, float depth)
    {
        canvas.Save();
        canvas.Translate(0, Bounds.Bottom);
        canvas.Concat(new SKMatrix(1, lean, 0, 0, -depth, 0, 0, 0, 1));
        canvas.Translate(0, -Bounds.Bottom);
        using var shade = Brush.Solid(colour).Blur(size * 0.012f);
        canvas.DrawPath(silhouette, shade);
        canvas.Restore();
    }

    /// <param name="light">That of a clear day, if none is given.</param>
    /// <param name="isPlain">In the tone alone, whatever it is made of. Grey is for what can't be used, and always plain.</param>
    public void Draw(SKCanvas canvas, Tone tone, Lighting? light = null, bool isPlain = false) =>
        Colouring.Draw(canvas, ColourBook.Of(glyph, isPlain || tone == Tone.Find("grey")), place, body, silhouette, Bounds, tone, light
            ?? Lighting.DayOn(tone));

    /// <summary>Lets what is drawn fade away where the outline ends in a straight cut: below a bust or beside a neck.</summary>
    public void DrawFadingAtCuts(SKCanvas canvas, Action draw)
    {
        var cuts = Cuts().ToList();
        if (cuts.Count == 0)
        {
            draw();
            return;
        }

        canvas.SaveLayer(SKRect.Inflate(Bounds, size * 0.2f, size * 0.2f), null);
        draw();
        foreach (var (gone, whole) in cuts)
        {
            using var wipe = Brush.Linear(gone, whole, SKColors.Black, SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut);
            canvas.DrawPaint(wipe);
        }

        canvas.Restore();
    }

    public void Dispose()
    {
        body.Dispose();
        silhouette.Dispose();
    }

    /// <summary>How many parts of the figure a level line meets, given as a share of the height above its foot. Thin gaps don't count.</summary>
    private int PartsAt(float height)
    {
        const int Gap = 3;
        int parts = 0, outside = Gap;
        foreach (bool isInside in Across(height))
        {
            if (isInside && outside >= Gap)
                parts++;
            outside = isInside ? 0 : outside + 1;
        }

        return parts;
    }

    private IEnumerable<bool> Across(float height)
    {
        const int Samples = 60;
        return Enumerable.Range(0, Samples)
            .Select(i => silhouette.Contains(Bounds.Left + Bounds.Width * (i + 0.5f) / Samples, Bounds.Bottom - Bounds.Height * height));
    }

    /// <summary>For each cut the way from where the figure is gone to where it is whole.</summary>
    private IEnumerable<(SKPoint Gone, SKPoint Whole)> Cuts()
    {
        var outer = SKRect.Inflate(Bounds, size * 0.01f, size * 0.01f);
        var inner = SKRect.Inflate(Bounds, -size * 0.015f, -size * 0.015f);
        float depth = size * 0.2f;
        if (IsCutBelow(inner))
            yield return (new(0, outer.Bottom), new(0, outer.Bottom - depth));
        if (IsCut(Corner(inner, 0, 0), Corner(inner, 0, 1)))
            yield return (new(outer.Left, 0), new(outer.Left + depth, 0));
        if (IsCut(Corner(inner, 1, 0), Corner(inner, 1, 1)))
            yield return (new(outer.Right, 0), new(outer.Right - depth, 0));
    }

    private bool IsCutBelow(SKRect inner) => IsCut(Corner(inner, 0, 1), Corner(inner, 1, 1));

    private bool IsCut(SKPoint from, SKPoint to)
    {
        const int Samples = 20;
        int covered = Enumerable.Range(0, Samples)
            .Select(i => (i + 0.5f) / Samples)
            .Count(share => silhouette.Contains(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share)));
        return covered >= Samples * CutShare;
    }

    private static SKPoint Corner(SKRect area, float across, float down) => new(area.Left + area.Width * across, area.Top + area.Height * down);
}
