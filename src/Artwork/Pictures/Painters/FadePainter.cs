using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>White that fades away from left to right, to tint.</summary>
internal sealed class FadePainter : Painter
{
    protected override SKSizeI UsualSize => new(128, 16);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using var fade = Brush.Linear(new(0, 0), new(size.Width, 0), SKColors.White, SKColors.White.Fade(0));
        canvas.DrawRect(SKRect.Create(size), fade);
    }
}
