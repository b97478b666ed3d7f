using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>One plain colour: masks and grounds that a widget tints.</summary>
internal sealed class FillPainter : Painter
{
    // The engine knows what to make of a single pixel.
    protected override SKSizeI UsualSize => new(1, 1);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject) => canvas.Clear(subject.Tone("white").Light);
}
