using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>White that fades away from all edges inwards, to tint. The middle stays clear.</summary>
internal sealed class EdgesPainter : Painter
{
    private const int Aside = 30;
    private const int Above = 16;

    protected override SKSizeI UsualSize => new(96, 54);

    public override Borders BordersOf(Look look) => new(Aside, Above, Aside, Above);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        Fade(new(0, 0), new(Aside, 0));
        Fade(new(size.Width, 0), new(size.Width - Aside, 0));
        Fade(new(0, 0), new(0, Above));
        Fade(new(0, size.Height), new(0, size.Height - Above));

        void Fade(SKPoint edge, SKPoint end)
        {
            using var fade = Brush.Linear(edge, end, SKColors.White, SKColors.White.Fade(0));
            canvas.DrawRect(SKRect.Create(size), fade);
        }
    }
}
