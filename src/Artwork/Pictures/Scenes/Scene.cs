using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A place being painted, layer by layer. Measures are shares of its height, so that it fits any shape.</summary>
internal sealed class Scene(SKCanvas canvas, SKSize size, Mood mood, int seed)
{
    public SKCanvas Canvas { get; } = canvas;
    public float Width { get; } = size.Width;
    public float Height { get; } = size.Height;
    public Mood Mood { get; } = mood;

    /// <summary>Where the main light stands: always equally far from the middle, where titles are.</summary>
    public SKPoint Moon { get; init; } = new(Math.Min(size.Width * 0.8f, size.Width / 2 + size.Height * 0.38f), size.Height * 0.21f);

    public float MoonRadius { get; init; } = size.Height * 0.078f;

    /// <summary>For outlines, softer than those of the figures that stand before them.</summary>
    public SKColor InkColour { get; } = mood.Near.Mix(SKColors.Black, 0.4f);

    /// <summary>Whether it has walls around it, so that no grass grows there.</summary>
    public bool IsIndoors { get; set; }

    /// <summary>Whether it has water up to the viewer, so that a road needs a dam.</summary>
    public bool IsFlooded { get; set; }

    /// <summary>Where the moon shines in: the middle of each window's sill, for the floor on which its light falls.</summary>
    public List<SKPoint> Windows { get; } = [];

    /// <summary>Whether snow lies on all that is painted from now on.</summary>
    public bool IsSnowy { get; set; }

    /// <summary>Where a castle stands: hills that are drawn later keep below its foot, or they would hide its gate.</summary>
    public SKRect? Site { get; set; }

    /// <summary>The foot of a gate at which a road ends, and half its width.</summary>
    public (SKPoint Foot, float Half)? RoadEnd { get; set; }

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

    /// <summary>The same for open ground, on which a broad brush leaves its marks.</summary>
    public void Spread(SKPath ground, params SKColor[] downwards)
    {
        Fill(ground, downwards);
        using var marks = Bristles.OverGround();
        Canvas.DrawPath(ground, marks);
    }

    /// <summary>Draws a part and leaves the marks of a broad brush on it.</summary>
    public void Paint(Action draw) => Paint(new SKRect(0, 0, Width, Height), draw);

    /// <summary>The same for a part that keeps within an area, which is quicker.</summary>
    public void Paint(SKRect area, Action draw)
    {
        Canvas.Save();
        Canvas.ClipRect(area);
        Canvas.SaveLayer(area, null);
        draw();
        Bristles.Mark(Canvas, area);
        Canvas.Restore();
        Canvas.Restore();
    }

    /// <summary>Fills a shape and draws a line of ink around it.</summary>
    public void Ink(SKPath shape, SKPaint fill)
    {
        using (shape)
        {
            using var line = Brush.Solid(InkColour).Line(MathF.Max(1, Height * 0.003f));
            Canvas.DrawPath(shape, line);
            Canvas.DrawPath(shape, fill);
        }
    }

    public void Ink(SKPath shape, SKColor colour)
    {
        using var fill = Brush.Solid(colour);
        Ink(shape, fill);
    }

    /// <summary>Fills a shape with the colour of its lit edge, and then with darker ones, each time moved further away from the light.</summary>
    /// <param name="away">From the light, as far as a share of 1 moves.</param>
    public void FillLit(SKPath shape, SKPoint away, SKColor edge, params ReadOnlySpan<(float Share, SKColor Colour)> shades)
    {
        using (var lit = Brush.Solid(edge))
            Canvas.DrawPath(shape, lit);
        Canvas.Save();
        Canvas.ClipPath(shape, antialias: true);
        foreach (var (share, colour) in shades)
        {
            Canvas.Save();
            Canvas.Translate(away.X * share, away.Y * share);
            using var paint = Brush.Solid(colour);
            Canvas.DrawPath(shape, paint);
            Canvas.Restore();
        }

        Canvas.Restore();
    }

    public void Cover(SKPaint paint) => Canvas.DrawRect(0, 0, Width, Height, paint);

    /// <summary>
    /// A gradient for large areas. It is computed for a narrow strip that then repeats sideways, as wide as the pattern
    /// that hides the steps between its colours: several times faster than for each pixel.
    /// </summary>
    public SKPaint Down(float top, float bottom, params SKColor[] colours)
    {
        const int Pattern = 8;
        // It reaches down to the picture's foot, for only patterns that repeat both ways are drawn fast.
        using var strip = SKSurface.Create(new SKImageInfo(Pattern, Math.Max(1, (int)MathF.Ceiling(MathF.Max(bottom, Height) - top) + 1)));
        using (var gradient = Brush.Down(0, bottom - top, colours))
        {
            gradient.IsDither = true;
            strip.Canvas.DrawPaint(gradient);
        }

        using var image = strip.Snapshot();
        using var shader = image.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKSamplingOptions.Default, SKMatrix.CreateTranslation(0, MathF.Floor(top)));
        return new SKPaint { Shader = shader, IsAntialias = true };
    }
}
