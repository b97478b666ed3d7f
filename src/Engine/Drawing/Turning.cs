using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws turned pictures without a graphics card, in a fraction of the time that the canvas would take.</summary>
internal static class Turning
{
    private static readonly SKPaint Paint = new();

    // One turned picture is on the canvas before the next one needs the room.
    private static SKBitmap room = new();

    /// <summary>Says whether it could: the picture has to lie in memory as the canvas does.</summary>
    /// <param name="box">Where the picture lies in the canvas's present space.</param>
    /// <param name="tint">Red, green and blue in one number.</param>
    public static bool Draw(SKCanvas canvas, SKImage picture, SKRect box, int tint, float alpha)
    {
        using var pixels = picture.PeekPixels();
        if (pixels == null || pixels.ColorType != SKImageInfo.PlatformColorType || Math.Min(pixels.Width, pixels.Height) < 2)
            return false;
        var place = canvas.TotalMatrix.PreConcat(
            new SKMatrix(box.Width / pixels.Width, 0, box.Left, 0, box.Height / pixels.Height, box.Top, 0, 0, 1));
        var visible = SKRect.Intersect(SKRect.Inflate(place.MapRect(SKRect.Create(pixels.Width, pixels.Height)), 1, 1), canvas.DeviceClipBounds);
        if (!(visible.Width > 0 && visible.Height > 0) || !place.TryInvert(out var toPicture))
            return true;

        var cover = SKRectI.Ceiling(visible, outwards: true);
        var info = new SKImageInfo(cover.Width, cover.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        if (room.ByteCount < info.BytesSize)
        {
            // Made first: where there is no memory for it, the old one still does for smaller pictures.
            var larger = new SKBitmap(info);
            room.Dispose();
            room = larger;
        }

        new TurnedPicture(pixels, toPicture, tint).Fill(room.GetPixels(), cover);
        using var turned = new SKPixmap(info, room.GetPixels());
        using var image = Clipping.IsRecorded ? SKImage.FromPixelCopy(turned) : SKImage.FromPixels(turned);
        Paint.ColorF = new SKColorF(1, 1, 1, alpha);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, cover.Left, cover.Top, CopyMaker.Exact, Paint);
        canvas.Restore();
        return true;
    }
}
