using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Content;

/// <summary>Marks pictures without any see-through pixel as such: they are copied to the canvas instead of blended.</summary>
internal static class Opacity
{
    private const uint AlphaMask = 0xFF000000;

    /// <summary>Gives the image back, or frees it and gives one that is marked.</summary>
    public static SKImage Mark(SKImage image)
    {
        using SKPixmap? pixels = image.PeekPixels();
        if (pixels == null || image.AlphaType == SKAlphaType.Opaque || pixels.RowBytes != image.Width * 4 || !IsOpaque(pixels))
            return image;
        SKImage marked = SKImage.FromPixelCopy(pixels.Info.WithAlphaType(SKAlphaType.Opaque), pixels.GetPixels());
        image.Dispose();
        return marked;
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
