using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Two links of a hanging chain, which join up when the picture is repeated downwards.</summary>
internal sealed class LinksPainter : Painter
{
    protected override SKSizeI UsualSize => new(32, 64);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var (width, height) = (size.Width, size.Height);
        var tone = subject.Tone("steel");
        using var edge = Brush.Solid(tone.Edge).Line(width * 0.28f);
        using var metal = Brush.Linear(new(0, 0), new(width, 0), tone.Light, tone.Base, tone.Dark).Line(width * 0.18f);
        var ring = new SKRect(width * 0.2f, height * 0.16f, width * 0.8f, height * 0.84f);
        canvas.DrawRoundRect(ring, width * 0.3f, width * 0.3f, edge);
        canvas.DrawRoundRect(ring, width * 0.3f, width * 0.3f, metal);
        foreach (var paint in new[] { edge, metal })
        {
            canvas.DrawLine(width / 2, -height, width / 2, height * 0.28f, paint);
            canvas.DrawLine(width / 2, height * 0.72f, width / 2, height * 2, paint);
        }
    }
}
