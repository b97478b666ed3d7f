using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Fills a box with a picture whose borders keep their size. All measures of the box are in the canvas's present units.
/// </summary>
internal readonly struct Slices
{
    // A tile covers at least this share of its area, so that a tiny one can't take thousands of steps.
    private const float SmallestTile = 0.01f;
    private const float Sliver = 0.001f;

    private readonly SKImage image;
    private readonly Edges border;
    private readonly float unit;
    private readonly bool isOpen;
    private readonly SKPaint paint;
    private readonly SKSamplingOptions sampling;

    /// <param name="border">In the picture's pixels.</param>
    /// <param name="unit">The size of one of the picture's pixels.</param>
    public Slices(SKImage image, Edges border, float unit, bool isOpen, SKSamplingOptions sampling, SKPaint paint)
    {
        this.image = image;
        this.border = border;
        this.unit = unit;
        this.isOpen = isOpen;
        this.paint = paint;
        this.sampling = sampling;
    }

    /// <summary>Stretches edges and centre. Borders that don't fit shrink.</summary>
    public void Stretch(SKCanvas canvas, SKRect box)
    {
        float x = MathF.Min(unit, box.Width / MathF.Max(border.Left + border.Right, 1));
        float y = MathF.Min(unit, box.Height / MathF.Max(border.Top + border.Bottom, 1));
        var inner = new SKRect(box.Left + border.Left * x, box.Top + border.Top * y, box.Right - border.Right * x, box.Bottom - border.Bottom * y);
        Draw(canvas, box, inner, isTiled: false);
    }

    /// <summary>Repeats edges and centre, over a box from <see cref="Outer"/>.</summary>
    public void Tile(SKCanvas canvas, SKRect box)
    {
        var inner = new SKRect(
            box.Left + border.Left * unit, box.Top + border.Top * unit,
            box.Right - border.Right * unit, box.Bottom - border.Bottom * unit);
        Draw(canvas, box, inner, isTiled: true);
    }

    /// <summary>The box that a tiled frame takes: borders that don't fit make it larger, away from its pivot.</summary>
    public static SKRect Outer(SKRect box, Edges border, float unit, Pivot pivot)
    {
        float width = MathF.Max(box.Width, (border.Left + border.Right) * unit);
        float height = MathF.Max(box.Height, (border.Top + border.Bottom) * unit);
        float left = (int)pivot % 3 == 2 ? box.Right - width : box.Left;
        float top = (int)pivot / 3 == 2 ? box.Bottom - height : box.Top;
        return SKRect.Create(left, top, width, height);
    }

    /// <summary>Whether a tile of this length would be too small for its area.</summary>
    public static bool IsTooSmall(float tile, float area) => tile > 0 && tile < area * SmallestTile;

    private void Draw(SKCanvas canvas, SKRect outer, SKRect inner, bool isTiled)
    {
        ReadOnlySpan<float> toX = [outer.Left, inner.Left, inner.Right, outer.Right];
        ReadOnlySpan<float> toY = [outer.Top, inner.Top, inner.Bottom, outer.Bottom];
        ReadOnlySpan<float> fromX = [0, border.Left, image.Width - border.Right, image.Width];
        ReadOnlySpan<float> fromY = [0, border.Top, image.Height - border.Bottom, image.Height];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                bool isCenter = row == 1 && column == 1;
                if (isCenter && isOpen)
                    continue;
                var to = new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                var from = new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]);
                if (to.Width <= Sliver || to.Height <= Sliver || from.Width <= 0 || from.Height <= 0)
                    continue;
                if (isTiled && (row == 1 || column == 1))
                    Repeat(canvas, from, to);
                else
                    canvas.DrawImage(image, Inside(from, to), to, sampling, paint);
            }
        }
    }

    // Enlarged, the outermost pixels would mix with those of the neighbouring part.
    private SKRect Inside(SKRect from, SKRect to)
    {
        float x = to.Width > from.Width * unit + Sliver ? MathF.Min(0.5f, from.Width / 2 - Sliver) : 0;
        float y = to.Height > from.Height * unit + Sliver ? MathF.Min(0.5f, from.Height / 2 - Sliver) : 0;
        return new SKRect(from.Left + x, from.Top + y, from.Right - x, from.Bottom - y);
    }

    // Whole tiles from the top left; the last column and row are cut, and their part of the picture with them.
    private void Repeat(SKCanvas canvas, SKRect from, SKRect to)
    {
        float width = from.Width * unit;
        float height = from.Height * unit;
        if (IsTooSmall(width, to.Width) || IsTooSmall(height, to.Height))
        {
            width = to.Width * SmallestTile;
            height = to.Height * SmallestTile;
        }

        for (float y = to.Top; y < to.Bottom - Sliver; y += height)
        {
            float bottom = MathF.Min(y + height, to.Bottom);
            for (float x = to.Left; x < to.Right - Sliver; x += width)
            {
                float right = MathF.Min(x + width, to.Right);
                var part = new SKRect(
                    from.Left, from.Top, from.Left + from.Width * (right - x) / width, from.Top + from.Height * (bottom - y) / height);
                canvas.DrawImage(image, part, new SKRect(x, y, right, bottom), sampling, paint);
            }
        }
    }
}
