using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A piece of metal foil with a stamped motif. It covers its whole area, so that nothing shows between two pieces.</summary>
internal sealed class FoilPainter : Painter
{
    protected override SKSizeI UsualSize => new(160, 180);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var area = SKRect.Create(size);
        var tone = subject.Tone("silver");
        using (var foil = Brush.Linear(new(0, 0), new(size.Width, size.Height), tone.Base, tone.Light, tone.Base, tone.Dark))
            canvas.DrawRect(area, foil);
        using (var seam = Brush.Solid(tone.Edge.Fade(0.7f)).Line(3))
            canvas.DrawRect(area, seam);

        using var motif = Glyphs.Fit(subject.Look.Glyph ?? "Crown", SKRect.Inflate(area, -size.Width * 0.24f, -size.Height * 0.24f));
        using var stamp = Brush.Solid(tone.Edge.Fade(0.45f));
        canvas.DrawPath(motif, stamp);
    }
}
