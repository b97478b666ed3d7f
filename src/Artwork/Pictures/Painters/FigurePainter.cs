using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A painted figure on a clear ground, as large as fits.</summary>
internal sealed class FigurePainter : Painter
{
    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float margin = MathF.Max(size.Width, size.Height) * 0.035f;
        using var figure = new Figure(subject.Glyph, SKRect.Inflate(SKRect.Create(size), -margin, -margin), subject.Look.Turn);
        figure.Draw(canvas, subject.Tone());
    }
}
