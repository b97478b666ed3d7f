using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Paints in common use. All have smooth edges.</summary>
internal static class Brush
{
    public static SKPaint Solid(SKColor colour) => new() { Color = colour, IsAntialias = true };

    /// <summary>From top to bottom, the colours evenly spread.</summary>
    public static SKPaint Down(float top, float bottom, params SKColor[] colours) =>
        Linear(new SKPoint(0, top), new SKPoint(0, bottom), colours);

    public static SKPaint Linear(SKPoint from, SKPoint to, params SKColor[] colours) =>
        With(SKShader.CreateLinearGradient(from, to, colours, SKShaderTileMode.Clamp), colours);

    public static SKPaint Radial(float x, float y, float radius, params SKColor[] colours) =>
        With(SKShader.CreateRadialGradient(new SKPoint(x, y), MathF.Max(radius, 0.01f), colours, SKShaderTileMode.Clamp), colours);

    /// <summary>Polished gold as of a frame lit from the upper left.</summary>
    public static SKPaint Gold(SKRect area) => Linear(
        new SKPoint(area.Left, area.Top), new SKPoint(area.Right, area.Bottom),
        SKColor.Parse("FFE9A0"), SKColor.Parse("E8BE62"), SKColor.Parse("9A6A24"), SKColor.Parse("D9A548"), SKColor.Parse("F5D47A"));

    public static SKPaint Blur(this SKPaint paint, float sigma)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, MathF.Max(sigma, 0.1f));
        paint.MaskFilter = blur;
        return paint;
    }

    public static SKPaint Line(this SKPaint paint, float width)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeCap = SKStrokeCap.Round;
        return paint;
    }

    public static SKPaint Mode(this SKPaint paint, SKBlendMode mode)
    {
        paint.BlendMode = mode;
        return paint;
    }

    /// <summary>
    /// Fills a large area with a round gradient, drawn small and stretched: it has no edges to lose, and takes a fifth of the time.
    /// One with a blend mode is drawn as usual, since that wouldn't be faster.
    /// </summary>
    public static void FillSoftly(this SKCanvas canvas, SKRect area, SKPaint gradient)
    {
        const int Fine = 64;
        float shrink = Fine / MathF.Min(area.Width, area.Height);
        if (gradient.BlendMode != SKBlendMode.SrcOver || shrink * 1.5f > Brushwork.ZoomOf(canvas))
        {
            canvas.DrawRect(area, gradient);
            return;
        }

        var pixels = new SKImageInfo((int)MathF.Round(area.Width * shrink), (int)MathF.Round(area.Height * shrink));
        using var small = SKSurface.Create(pixels);
        small.Canvas.Scale(pixels.Width / area.Width, pixels.Height / area.Height);
        small.Canvas.Translate(-area.Left, -area.Top);
        small.Canvas.DrawPaint(gradient);
        using var image = small.Snapshot();
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Dithering is slow; see-through colours do without, since what lies below them hides their steps.</summary>
    private static SKPaint With(SKShader shader, SKColor[] colours)
    {
        using (shader)
            return new SKPaint { Shader = shader, IsAntialias = true, IsDither = Array.TrueForAll(colours, c => c.Alpha == 255) };
    }
}
