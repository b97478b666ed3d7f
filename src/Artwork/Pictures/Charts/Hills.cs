using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Rolling hills under all that grows on a map: light on their upper left, shade on the other side.</summary>
internal static class Hills
{
    /// <summary>This many units of the map are one pixel.</summary>
    private const int Grain = 10;

    private const float Width = 230;

    public static void Draw(Chart chart, SKCanvas canvas)
    {
        int wide = (int)chart.Size.Width / Grain + 1, high = (int)chart.Size.Height / Grain + 1;
        float[] heights = [.. Enumerable.Range(0, wide * high).Select(i => HeightAt(i % wide * Grain / Width, i / wide * Grain / Width * 1.5f))];
        SKColor plain = new(128, 128, 128), sun = chart.Colour(54, 0.91f, 0.26f), shade = chart.Colour(285, 0.28f, 0.24f);
        using var hills = new SKBitmap(new SKImageInfo(wide, high));
        hills.Pixels = [.. heights.Select((height, i) =>
        {
            int behind = Math.Max(0, i - wide - 1);
            // The whole land lies a little lower on the right.
            float light = 3f * (height - heights[behind]) + 0.10f - 0.24f * (i % wide) / wide * i / heights.Length;
            return plain.Mix(light > 0 ? sun : shade, MathF.Min(MathF.Abs(light), 0.5f));
        })];
        using var image = SKImage.FromBitmap(hills);
        // Leaves what is plain as it is.
        using var paint = new SKPaint { BlendMode = SKBlendMode.HardLight };
        canvas.DrawImage(image, SKRect.Create(wide * Grain, high * Grain), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private static float HeightAt(float x, float y) => Billows.Drift(x, y) + 0.4f * Billows.Drift(x * 2.3f, y * 2.3f + 0.4f);
}
