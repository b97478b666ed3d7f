using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// An outline fitted into an area and drawn like an illustration: a line of ink around it and in its openings, each piece of
/// the body shaded by itself, light along the upper edges.
/// </summary>
internal sealed class InkedFigure : IDisposable
{
    /// <summary>Pieces below this share of the figure's square are eyes, teeth, buckles and blades.</summary>
    private const float SmallPiece = 0.016f;

    /// <summary>Wide enough to close the gaps that part the pieces of a figure.</summary>
    private const float InkWidth = 0.05f;

    /// <summary>A figure that touches this share of a side of its bounds was cut off there.</summary>
    private const float CutShare = 0.4f;

    private readonly Anatomy anatomy;
    private readonly SKMatrix place;
    private readonly SKPath body;
    private readonly SKPath silhouette;
    private readonly float size;

    public InkedFigure(string glyph, SKRect area, float turn = 0)
    {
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
        using var light = Brush.Solid(colour).Line(size * (InkWidth + reach)).Blur(size * reach * 0.6f);
        canvas.DrawPath(silhouette, light);
    }

    /// <param name="trim">Colours of the small pieces; without any they are a paler shade of the body.</param>
    public void Draw(SKCanvas canvas, Tone tone, Tone? trim = null)
    {
        var ink = tone.Edge.Mix(SKColors.Black, 0.55f);
        ShadeWideOpenings(canvas, ink.Fade(0.65f));
        using (var openings = Brush.Solid(ink)) canvas.DrawPath(silhouette, openings);
        using (var line = Brush.Solid(ink).Line(MathF.Max(2, size * InkWidth))) canvas.DrawPath(body, line);

        using (var colours = Brush.Linear(Corner(Bounds, 0.3f, 0), Corner(Bounds, 0.7f, 1), tone.Light, tone.Base, tone.Base.Mix(tone.Dark, 0.75f)))
            canvas.DrawPath(body, colours);
        ShadePieces(canvas, tone, trim);

        Relief.Rim(canvas, body, tone.Dark.Mix(tone.Edge, 0.5f).Fade(0.7f), -size * 0.028f, size * 0.014f);
        Relief.Rim(canvas, body, SKColors.White.Fade(0.85f), MathF.Max(0.8f, size * 0.011f), size * 0.003f);
    }

    /// <summary>
    /// Lets what was drawn fade away where the outline ends in a straight cut: below a bust, and if asked for beside a neck.
    /// It wipes the canvas there, so the figure needs a layer of its own.
    /// </summary>
    public void FadeCuts(SKCanvas canvas, bool sidesToo)
    {
        var outer = SKRect.Inflate(Bounds, size * 0.02f, size * 0.02f);
        var inner = SKRect.Inflate(Bounds, -size * 0.015f, -size * 0.015f);
        var depth = size * 0.2f;
        if (IsCut(Corner(inner, 0, 1), Corner(inner, 1, 1))) Fade(canvas, new(0, outer.Bottom), new(0, outer.Bottom - depth));
        if (!sidesToo) return;

        if (IsCut(Corner(inner, 0, 0), Corner(inner, 0, 1))) Fade(canvas, new(outer.Left, 0), new(outer.Left + depth, 0));
        if (IsCut(Corner(inner, 1, 0), Corner(inner, 1, 1))) Fade(canvas, new(outer.Right, 0), new(outer.Right - depth, 0));
    }

    public void Dispose()
    {
        body.Dispose();
        silhouette.Dispose();
    }

    private void ShadeWideOpenings(SKCanvas canvas, SKColor colour)
    {
        canvas.Save();
        canvas.Concat(in place);
        using var shade = Brush.Solid(colour);
        foreach (var opening in anatomy.WideOpenings) canvas.DrawPath(opening, shade);
        canvas.Restore();
    }

    private void ShadePieces(SKCanvas canvas, Tone tone, Tone? trim)
    {
        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        canvas.Concat(in place);
        foreach (var (path, bounds, share) in anatomy.Pieces)
        {
            SKColor[] colours = share >= SmallPiece ? [tone.Light.Fade(0.35f), tone.Base.Fade(0.1f), tone.Dark.Fade(0.45f)]
                : trim is null ? [tone.Light, tone.Light.Mix(tone.Base, 0.7f)]
                : [trim.Light, trim.Base];
            using var shade = Brush.Linear(Corner(bounds, 0.2f, 0), Corner(bounds, 0.8f, 1), colours);
            canvas.DrawPath(path, shade);
        }
        canvas.Restore();
    }

    private bool IsCut(SKPoint from, SKPoint to)
    {
        const int Samples = 20;
        var covered = Enumerable.Range(0, Samples)
            .Select(i => (i + 0.5f) / Samples)
            .Count(share => silhouette.Contains(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share)));
        return covered >= Samples * CutShare;
    }

    private static void Fade(SKCanvas canvas, SKPoint gone, SKPoint whole)
    {
        using var wipe = Brush.Linear(gone, whole, SKColors.Black, SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut);
        canvas.DrawPaint(wipe);
    }

    private static SKPoint Corner(SKRect area, float across, float down) => new(area.Left + area.Width * across, area.Top + area.Height * down);
}
