using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Gives a flat outline body: shadow below, dark contour, light from above along its edges.</summary>
internal static class Relief
{
    /// <param name="size">Size of the motif in pixels; edges and shadow follow it.</param>
    public static void Draw(SKCanvas canvas, SKPath shape, Tone tone, float size, bool contour = true)
    {
        var bounds = shape.TightBounds;
        canvas.Save();
        canvas.Translate(0, size * 0.03f);
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.55f)).Blur(size * 0.03f))
            canvas.DrawPath(shape, shadow);
        canvas.Restore();

        if (contour)
        {
            using (var line = Brush.Solid(tone.Edge).Line(MathF.Max(1.5f, size * 0.045f)))
                canvas.DrawPath(shape, line);
        }

        using (var body = Brush.Down(bounds.Top, bounds.Bottom, tone.Light, tone.Base, tone.Dark))
            canvas.DrawPath(shape, body);

        Rim(canvas, shape, SKColors.White.Fade(0.8f), size * 0.022f, size * 0.008f);
        Rim(canvas, shape, tone.Edge.Fade(0.6f), -size * 0.03f, size * 0.016f);
    }

    /// <summary>Colours the edges inside a shape that face up (or down, with a negative depth).</summary>
    public static void Rim(SKCanvas canvas, SKPath shape, SKColor colour, float depth, float blur)
    {
        var bounds = shape.TightBounds;
        bounds.Inflate(1, 1);
        canvas.SaveLayer(bounds, null);
        using (var light = Brush.Solid(colour))
            canvas.DrawPath(shape, light);
        canvas.Translate(0, depth);
        using (var rest = Brush.Solid(SKColors.Black).Blur(blur).Mode(SKBlendMode.DstOut))
            canvas.DrawPath(shape, rest);
        canvas.Restore();
    }

    public static void Glow(SKCanvas canvas, SKPath shape, SKColor colour, float radius)
    {
        using var glow = Brush.Solid(colour).Blur(radius);
        canvas.DrawPath(shape, glow);
    }
}
