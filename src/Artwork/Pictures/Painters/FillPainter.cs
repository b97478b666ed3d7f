using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>One plain colour: masks and grounds that a widget tints.</summary>
internal sealed class FillPainter : Painter
{
    protected override SKSizeI UsualSize => new(8, 8);

    public override Borders BordersOf(Look look) => Borders.All(2);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject) => canvas.Clear(subject.Tone("white").Light);
}
