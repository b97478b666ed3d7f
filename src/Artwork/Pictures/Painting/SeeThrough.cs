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
        float zoom = Brushwork.ZoomOf(canvas);
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Round(area.Width * zoom)), Math.Max(1, (int)MathF.Round(area.Height * zoom)), SKColorType.Bgra8888, SKAlphaType.Premul);
        using var layer = new SKBitmap(info);
        using (var target = new SKCanvas(layer))
        {
            target.Clear();
            target.Scale(info.Width / area.Width, info.Height / area.Height);
            target.Translate(-area.Left, -area.Top);
            paint(target);
        }

        using (var hidden = new SKPaint { BlendMode = SKBlendMode.DstOut })
            Put(hidden);
        Thin(layer.GetPixelSpan(), own);
        using (var added = new SKPaint { BlendMode = SKBlendMode.Plus })
            Put(added);

        void Put(SKPaint how)
        {
            using var image = SKImage.FromBitmap(layer);
            canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), how);
        }
    }

    private static void Thin(Span<byte> pixels, float own)
    {
        for (int i = 0; i < pixels.Length; i += 4)
        {
            if (pixels[i + 3] == 0)
                continue;
            float light = (pixels[i] * 0.11f + pixels[i + 1] * 0.59f + pixels[i + 2] * 0.30f) / pixels[i + 3];
            float cover = float.Lerp(own, 1, light < Middle ? 1 - light / Middle : (light - Middle) / (1 - Middle));
            for (int part = 0; part < 4; part++)
                pixels[i + part] = (byte)(pixels[i + part] * cover + 0.5f);
        }
    }
}
