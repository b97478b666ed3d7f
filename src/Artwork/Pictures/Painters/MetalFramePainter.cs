using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A plain metal frame around a picture, open in the middle.</summary>
internal sealed class MetalFramePainter : Painter
{
    private const float Width = 5;
    private const float Radius = 9;

    protected override SKSizeI UsualSize => new(96, 96);

    public override Borders BordersOf(Look look) => Borders.All(20);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("gold");
        var area = new SKRect(0, 0, size.Width, size.Height);
        Ring(canvas, area, Radius, 1, Brush.Solid(tone.Edge));
        Ring(canvas, SKRect.Inflate(area, -1, -1), Radius - 1, Width - 2, Brush.Linear(
            new(0, 0), new(size.Width, size.Height), tone.Light, tone.Base, tone.Dark, tone.Base, tone.Light));
        Ring(canvas, SKRect.Inflate(area, -1, -1), Radius - 1, 1, Brush.Down(0, size.Height, SKColors.White.Fade(0.7f), SKColors.White.Fade(0.1f)));
        Ring(canvas, SKRect.Inflate(area, 1 - Width, 1 - Width), Radius - Width + 1, 1, Brush.Solid(tone.Edge));
    }

    private static void Ring(SKCanvas canvas, SKRect area, float radius, float width, SKPaint paint)
    {
        using (paint)
        {
            using var outer = new SKRoundRect(area, radius);
            using var inner = new SKRoundRect(SKRect.Inflate(area, -width, -width), MathF.Max(0, radius - width));
            canvas.DrawRoundRectDifference(outer, inner, paint);
        }
    }
}
