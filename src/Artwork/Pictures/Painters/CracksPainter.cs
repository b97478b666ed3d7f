using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Cracks from two opposite corners of a picture, with a light edge. Its middle stays whole.</summary>
internal sealed class CracksPainter : Painter
{
    private const float Widest = 0.03f;

    // Each runs from the edge inwards, in parts of the picture. A side crack begins on a point of the one before it.
    private static readonly SKPoint[][] Cracks =
    [
        [new(0.2f, 0), new(0.25f, 0.1f), new(0.17f, 0.19f), new(0.24f, 0.3f), new(0.19f, 0.4f), new(0.23f, 0.5f)],
        [new(0.17f, 0.19f), new(0.09f, 0.23f), new(0.06f, 0.31f), new(0, 0.35f)],
        [new(0.25f, 0.1f), new(0.35f, 0.13f), new(0.4f, 0.08f), new(0.47f, 0.11f)],
        [new(1, 0.7f), new(0.92f, 0.72f), new(0.86f, 0.66f), new(0.79f, 0.74f), new(0.72f, 0.73f)],
        [new(0.86f, 0.66f), new(0.87f, 0.56f), new(0.82f, 0.49f)],
        [new(0.79f, 0.74f), new(0.8f, 0.84f), new(0.74f, 0.9f), new(0.75f, 1)],
    ];

    protected override SKSizeI UsualSize => new(118, 118);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using var light = new SKPaint { Color = SKColors.White.WithAlpha(150), IsAntialias = true };
        using var dark = new SKPaint { Color = new SKColor(0x14, 0x08, 0x10), IsAntialias = true };
        float offset = size.Width * Widest / 2;
        foreach (var crack in Cracks)
        {
            using var shape = Taper(crack, size);
            canvas.Save();
            canvas.Translate(offset, offset);
            canvas.DrawPath(shape, light);
            canvas.Restore();
            canvas.DrawPath(shape, dark);
        }
    }

    // Widest at the edge of the picture, and a point at its end.
    private static SKPath Taper(SKPoint[] crack, SKSize size)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(Side(0, 1));
        for (int index = 1; index < crack.Length; index++)
            shape.LineTo(Side(index, 1));
        for (int index = crack.Length - 2; index >= 0; index--)
            shape.LineTo(Side(index, -1));
        shape.Close();
        return shape.Detach();

        SKPoint Side(int index, int side)
        {
            float half = Widest / 2 * (1 - index / (crack.Length - 1f)) * side;
            return new SKPoint((crack[index].X + half) * size.Width, (crack[index].Y + half) * size.Height);
        }
    }
}
