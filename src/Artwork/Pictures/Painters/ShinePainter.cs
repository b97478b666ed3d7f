using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A sign made of light on a clear ground, for effects and particles.</summary>
internal sealed class ShinePainter : Painter
{
    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        DrawSign(canvas, subject, SKRect.Inflate(SKRect.Create(size), -size.Width * 0.12f, -size.Height * 0.12f), subject.Tone("white"));

        // Many outlines are cut to a square; light has no corners.
        var kept = SKColors.White;
        using var round = Brush.Radial(
            size.Width / 2, size.Height / 2, MathF.Max(size.Width, size.Height) * 0.52f, kept, kept, kept, kept, kept.Fade(0));
        canvas.DrawPaint(round.Mode(SKBlendMode.DstIn));
    }

    public static void DrawSign(SKCanvas canvas, Subject subject, SKRect area, Tone tone)
    {
        using var shape = Glyphs.Fit(subject.Glyph, area, subject.Look.Turn);
        float side = MathF.Min(area.Width, area.Height);
        Relief.Glow(canvas, shape, tone.Base, side * 0.06f);
        using (var edge = Brush.Solid(tone.Dark.Fade(0.8f)).Line(side * 0.022f))
            canvas.DrawPath(shape, edge);
        using var light = Brush.Radial(area.MidX, area.MidY, MathF.Max(area.Width, area.Height) * 0.68f, SKColors.White, tone.Light, tone.Base);
        canvas.DrawPath(shape, light);
    }
}
