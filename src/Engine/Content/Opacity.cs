using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Content;

/// <summary>
/// Finds out what needn't be blended. Pictures without any see-through pixel are marked as such and copied to the canvas, and of
/// large ones with little on them, such as the layers of a scenery, only that part is drawn.
/// </summary>
internal static class Opacity
{
    private const uint AlphaMask = 0xFF000000;

    // In pixels. Smaller pictures are drawn as quickly with what is empty around them.
    private const int LeastLarge = 1 << 18;

    /// <summary>Gives the image back, or frees it and gives one that is marked.</summary>
    public static SKImage Mark(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels == null || image.AlphaType == SKAlphaType.Opaque || pixels.RowBytes != image.Width * 4 || !IsOpaque(pixels))
            return image;
        var marked = SKImage.FromPixelCopy(pixels.Info.WithAlphaType(SKAlphaType.Opaque), pixels.GetPixels());
        image.Dispose();
        return marked;
    }

    /// <summary>The part of a large picture outside of which it is empty; null when that is all of it, and for smaller pictures.</summary>
    public static SKRectI? FindExtent(SKImage image)
    {
        if (image.AlphaType == SKAlphaType.Opaque || image.Width * image.Height < LeastLarge)
            return null;
        using var pixels = image.PeekPixels();
        if (pixels == null || pixels.RowBytes != image.Width * 4)
            return null;
        ReadOnlySpan<uint> all = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan<byte>());
        int first = all.IndexOfAnyExcept(0u);
        if (first < 0)
            return null;

        int top = first / image.Width;
        int bottom = all.LastIndexOfAnyExcept(0u) / image.Width + 1;
        int left = image.Width;
        int right = 0;
        for (int y = top; y < bottom; y++)
        {
            var row = all.Slice(y * image.Width, image.Width);
            int start = row[..left].IndexOfAnyExcept(0u);
            left = start < 0 ? left : start;
            right += row[right..].LastIndexOfAnyExcept(0u) + 1;
        }

        var extent = new SKRectI(left, top, right, bottom);
        return extent == image.Info.Rect ? null : extent;
    }

    // Alpha is the highest byte in both layouts that screens use. All pixels are read even if the first one gives the answer:
    // the first to read a new picture's memory is slow, and that had better be the thread that made it than the one that draws.
    private static bool IsOpaque(SKPixmap pixels)
    {
        uint common = AlphaMask;
        foreach (uint pixel in MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan<byte>()))
            common &= pixel;
        return common == AlphaMask;
    }
}
