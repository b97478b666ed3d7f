using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A place being painted, layer by layer. Measures are shares of its height, so that it fits any shape.</summary>
internal sealed class Scene(SKCanvas canvas, SKSize size, Mood mood, int seed)
{
    public SKCanvas Canvas { get; } = canvas;
    public float Width { get; } = size.Width;
    public float Height { get; } = size.Height;
    public Mood Mood { get; } = mood;

    /// <summary>Where the main light stands: always as far from the middle, where titles are.</summary>
    public SKPoint Moon { get; init; } = new(Math.Min(size.Width * 0.8f, size.Width / 2 + size.Height * 0.38f), size.Height * 0.21f);

    public float MoonRadius { get; init; } = size.Height * 0.078f;

    /// <summary>Chance for one part: the same each time, whatever the other parts use.</summary>
    public Random Chance(int part) => new(seed * 31 + part);

    /// <summary>Fills the area below a line of heights, given as y for x, down to the bottom.</summary>
    public SKPath Below(Func<float, float> line, float step)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, Height);
        for (float x = 0f; x < Width + step; x += step)
            builder.LineTo(x, line(x));
        builder.LineTo(Width + step, Height);
        builder.Close();
        return builder.Detach();
    }

    public void Fill(SKPath shape, params SKColor[] downwards)
    {
        using var paint = Down(shape.Bounds.Top, Height, downwards);
        Canvas.DrawPath(shape, paint);
    }

    public void Cover(SKPaint paint) => Canvas.DrawRect(0, 0, Width, Height, paint);

    /// <summary>
    /// A gradient for large areas. It is computed for a narrow strip that then repeats sideways, as wide as the pattern
    /// that hides the steps between its colours: several times faster than for each pixel.
    /// </summary>
    public SKPaint Down(float top, float bottom, params SKColor[] colours)
    {
        const int Pattern = 8;
        using var strip = SKSurface.Create(new SKImageInfo(Pattern, Math.Max(1, (int)MathF.Ceiling(bottom - top))));
        using (var gradient = Brush.Down(0, bottom - top, colours))
        {
            gradient.IsDither = true;
            strip.Canvas.DrawPaint(gradient);
        }

        using var image = strip.Snapshot();
        using var shader = image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Clamp, SKSamplingOptions.Default, SKMatrix.CreateTranslation(0, MathF.Floor(top)));
        return new SKPaint { Shader = shader, IsAntialias = true };
    }
}
