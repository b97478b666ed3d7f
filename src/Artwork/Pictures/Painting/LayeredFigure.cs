using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>A figure that is made of layers instead of an outline, and stands in a picture.</summary>
internal abstract class LayeredFigure(Tone own) : IDisposable
{
    private const int AuraPixels = 72;

    protected readonly Layers layers = new(own);

    private SKMatrix place;
    private SKRect bounds;
    private bool hasLeft;

    public SKRect Bounds { get; private set; }

    /// <summary>How evenly light passes into shade on it, from 0, in strokes of a broad brush, to 1.</summary>
    protected virtual float Softness => 0.5f;

    /// <summary>The shadow that it casts forwards on flat ground, leaning by a share of its height.</summary>
    public void DrawShadow(SKCanvas canvas, SKColor colour, float lean, float depth)
    {
        using var blur = SKImageFilter.CreateBlur(Bounds.Height * 0.012f, Bounds.Height * 0.012f);
        using var soft = new SKPaint { ImageFilter = blur, Color = SKColors.White.WithAlpha(colour.Alpha) };
        using var shade = Brush.Solid(colour.WithAlpha(255));
        canvas.SaveLayer(soft);
        canvas.Translate(0, Bounds.Bottom);
        canvas.Concat(new SKMatrix(1, lean, 0, 0, -depth, 0, 0, 0, 1));
        canvas.Translate(0, -Bounds.Bottom);
        // What is in the ground casts none.
        canvas.ClipRect(new SKRect(Bounds.Left - Bounds.Width, Bounds.Top - Bounds.Height, Bounds.Right + Bounds.Width, Bounds.Bottom));
        canvas.Concat(in place);
        layers.DrawWhole(canvas, shade);
        canvas.Restore();
    }

    /// <summary>Light that shines out from behind, as far as this share of the size.</summary>
    public void DrawAura(SKCanvas canvas, SKColor colour, float reach)
    {
        canvas.Save();
        canvas.Concat(in place);
        float room = bounds.Width * (0.03f + reach * 2.2f);
        var area = SKRect.Inflate(bounds, room, room);
        using var small = SKSurface.Create(new SKImageInfo(AuraPixels, AuraPixels));
        small.Canvas.Scale(AuraPixels / area.Width, AuraPixels / area.Height);
        small.Canvas.Translate(-area.Left, -area.Top);
        // A strong wide blur costs a fraction of broad lines around every piece, and looks the same at this size.
        float softness = bounds.Width * (0.018f + reach * 0.95f);
        using (var blur = SKImageFilter.CreateBlur(softness, softness))
        using (var strong = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2.6f, 0]))
        using (var soft = new SKPaint { ImageFilter = blur, ColorFilter = strong })
        using (var fill = Brush.Solid(colour.WithAlpha(255)))
        {
            small.Canvas.SaveLayer(soft);
            layers.DrawWhole(small.Canvas, fill);
            small.Canvas.Restore();
        }

        using var shape = small.Snapshot();
        using var paint = Brush.Solid(SKColors.White.WithAlpha(colour.Alpha));
        canvas.DrawImage(shape, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.Restore();
    }

    /// <summary>A sharp edge of light outside the ink, from the upper left.</summary>
    /// <param name="side">-1 for the other side.</param>
    public void DrawBacklight(SKCanvas canvas, SKColor colour, float side = 1)
    {
        canvas.Save();
        canvas.Concat(in place);
        float outline = Layers.OutlineOn(canvas);
        canvas.Translate(outline * -0.55f * side, outline * -0.2f);
        var (near, far) = side > 0 ? (bounds.Left, bounds.Right) : (bounds.Right, bounds.Left);
        using var light = Brush.Linear(new(far, 0), new(near, 0), colour.Fade(0.1f), colour.Fade(0.75f), colour);
        light.Line(outline * 2);
        layers.DrawWhole(canvas, light);
        canvas.Restore();
    }

    /// <summary>Where it begins and ends at a level.</summary>
    public (float Left, float Right) Across(float level)
    {
        const int Samples = 60;
        var back = place.Invert();
        var covered = Enumerable.Range(0, Samples)
            .Select(i => Bounds.Left + Bounds.Width * (i + 0.5f) / Samples)
            .Where(x => layers.Covers(back.MapPoint(x, level))).ToList();
        return covered.Count == 0 ? (Bounds.Left, Bounds.Right) : (covered[0], covered[^1]);
    }

    public void Draw(SKCanvas canvas, Lighting light)
    {
        canvas.Save();
        canvas.Concat(in place);
        layers.Paint(canvas, bounds, light, Softness);
        if (!hasLeft)
            DrawFeatures(canvas);
        canvas.Restore();
    }

    /// <summary>Nothing stays but the place that it has brought, where it was.</summary>
    /// <returns>Whether it has brought one.</returns>
    public bool Leave() => hasLeft = layers.Keep(places: true);

    /// <summary>Stands where it was, without the place that it has brought.</summary>
    public void StepOut() => layers.Keep(places: false);

    /// <summary>Draws a bust on a clear ground, into which it fades below.</summary>
    public void DrawFadingBelow(SKCanvas canvas, Action draw)
    {
        float depth = Bounds.Height * 0.2f;
        canvas.SaveLayer(SKRect.Inflate(Bounds, depth, depth), null);
        draw();
        using (var wipe = Brush.Down(Bounds.Bottom, Bounds.Bottom - depth, SKColors.Black, SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0))
            .Mode(SKBlendMode.DstOut))
            canvas.DrawPaint(wipe);
        canvas.Restore();
    }

    public void Dispose() => layers.Dispose();

    /// <summary>What keeps its colours in any light, such as eyes.</summary>
    protected abstract void DrawFeatures(SKCanvas canvas);

    /// <summary>Places the layers in the picture, with their foot on the lower edge of an area.</summary>
    /// <param name="body">What is seen of them.</param>
    /// <param name="middle">What stands in the middle of the area.</param>
    /// <param name="side">Of the square that is painted.</param>
    /// <param name="above">How much of it is higher than what has to be seen.</param>
    protected void Stand(SKRect area, SKRect body, float middle, float scale, float side, float above = 0)
    {
        place = SKMatrix.CreateTranslation(area.MidX, area.Bottom).PreConcat(SKMatrix.CreateScale(scale, scale))
            .PreConcat(SKMatrix.CreateTranslation(-middle, -body.Bottom));
        bounds = SKRect.Create(middle - side / 2, body.Top - 2 - above, side, side);
        Bounds = place.MapRect(body);
    }
}
