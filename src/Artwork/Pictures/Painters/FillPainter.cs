using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>One plain colour, which a widget may tint: masks and grounds, or what lies over a tile.</summary>
internal sealed class FillPainter : Painter
{
    // The engine knows what to make of a single pixel.
    protected override SKSizeI UsualSize => new(1, 1);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var colour = subject.Tone("white").Light;
        if (subject.Look.Frame != PictureFrame.Tile)
        {
            canvas.Clear(colour);
            return;
        }

        using var tile = IconPainter.OutlineOfTile(SKRect.Create(size));
        using var paint = Brush.Solid(colour);
        canvas.DrawRoundRect(tile, paint);
    }
}
