using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Host;

/// <summary>
/// Keeps pictures between the game's starts when painting them took long. The files are bare pixels, which are read in a
/// tenth of that time. Any thread may ask.
/// </summary>
public sealed class PictureFiles
{
    private const long Limit = 256L << 20;

    private static readonly TimeSpan longPainting = TimeSpan.FromMilliseconds(5);

    private readonly string folder = DataFolder.PathOf("Pictures");
    private long room = Limit;

    /// <summary>Makes room for new files: those that were of no use for the longest time go.</summary>
    public PictureFiles()
    {
        foreach (FileInfo file in Directory.CreateDirectory(folder).GetFiles().OrderByDescending(static file => file.LastWriteTimeUtc))
        {
            if (room - file.Length >= Limit / 2)
                room -= file.Length;
            else
                file.Delete();
        }
    }

    /// <param name="state">Changes when the picture would be painted differently.</param>
    public SKImage? FindOrPaint(string state, int width, int height, Func<SKImage?> paint)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        string path = Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{state} {width} {height}"))));
        if (File.Exists(path) && Read(path, info) is { } kept)
            return kept;
        long start = Stopwatch.GetTimestamp();
        SKImage? painted = paint();
        if (painted != null && Stopwatch.GetElapsedTime(start) > longPainting && Interlocked.Add(ref room, -info.BytesSize64) >= 0)
            Write(path, painted);
        return painted;
    }

    private static SKImage? Read(string path, SKImageInfo info)
    {
        try
        {
            using FileStream file = File.OpenRead(path);
            using var pixels = new SKBitmap(info);
            if (file.Length != info.BytesSize64)
                return null;
            file.ReadExactly(pixels.GetPixelSpan());
            pixels.SetImmutable();
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return SKImage.FromBitmap(pixels);
        }
        catch (IOException exception)
        {
            Log.Warning($"A kept picture can't be read: {exception.Message}");
            return null;
        }
    }

    private static void Write(string path, SKImage image)
    {
        try
        {
            using SKPixmap pixels = image.PeekPixels();
            SafeFile.WriteBytes(path, pixels.GetPixelSpan<byte>());
        }
        catch (IOException exception)
        {
            Log.Warning($"A picture can't be kept: {exception.Message}");
        }
    }
}
