using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>
/// For what is made of the place in which a picture will be shown, such as its ground, and takes the colour of what lies behind the picture:
/// only its lights and its darks cover that.
/// </summary>
internal static class SeeThrough
{
    /// <summary>The light that covers least.</summary>
    private const float Middle = 0.34f;

    /// <param name="own">How much it covers at least, from 0 to 1.</param>
    /// <param name="paint">Draws it in opaque colours. They hide what was drawn on the canvas before.</param>
    public static void Draw(SKCanvas canvas, SKRect area, float own, Action<SKCanvas> paint)
    {
        using var layer = Paint(canvas, area, paint);
        Put(canvas, layer, area, SKBlendMode.DstOut);
        Thin(layer, light => float.Lerp(own, 1, light < Middle ? 1 - light / Middle : (light - Middle) / (1 - Middle)));
        Put(canvas, layer, area, SKBlendMode.Plus);
    }

    /// <summary>Lets each pixel cover as much as follows from its light, from 0 to 1.</summary>
    public static void Thin(SKBitmap picture, Func<float, float> cover)
    {
        var pixels = picture.GetPixelSpan();
        for (int i = 0; i < pixels.Length; i += 4)
        {
            if (pixels[i + 3] == 0)
                continue;
            float share = cover((pixels[i] * 0.11f + pixels[i + 1] * 0.59f + pixels[i + 2] * 0.30f) / pixels[i + 3]);
            for (int part = 0; part < 4; part++)
                pixels[i + part] = (byte)(pixels[i + part] * share + 0.5f);
        }

        picture.NotifyPixelsChanged();
    }

    /// <summary>A layer of its own, for <see cref="Thin"/>, as fine as the canvas.</summary>
    public static SKBitmap Paint(SKCanvas canvas, SKRect area, Action<SKCanvas> paint)
    {
        float zoom = Brushwork.ZoomOf(canvas);
        int width = Math.Max(1, (int)MathF.Round(area.Width * zoom)), height = Math.Max(1, (int)MathF.Round(area.Height * zoom));
        var layer = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var target = new SKCanvas(layer);
        target.Clear();
        target.Scale(width / area.Width, height / area.Height);
        target.Translate(-area.Left, -area.Top);
        paint(target);
        return layer;
    }

    public static void Put(SKCanvas canvas, SKBitmap layer, SKRect area, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var image = SKImage.FromBitmap(layer);
        using var paint = new SKPaint { BlendMode = mode };
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
