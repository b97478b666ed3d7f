using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Host;

/// <summary>
/// Keeps pictures between the game's starts when painting them took long. The files are bare pixels and their hash, which are
/// read in a tenth of that time. Any thread may ask.
/// </summary>
public sealed class PictureFiles
{
    private const long Limit = 256L << 20;

    private static readonly TimeSpan LongPainting = TimeSpan.FromMilliseconds(5);

    private readonly string folder = DataFolder.PathOf("Pictures");
    private long room = Limit;

    /// <summary>The disk has refused one, and would refuse the next.</summary>
    private volatile bool isClosed;

    /// <summary>Makes room for new files: those that were of no use for the longest time go.</summary>
    public PictureFiles()
    {
        try
        {
            foreach (var file in Directory.CreateDirectory(folder).GetFiles().OrderByDescending(static file => file.LastWriteTimeUtc))
            {
                if (room - file.Length >= Limit / 2)
                    room -= file.Length;
                else
                    file.Delete();
            }
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Close(refusal);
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
        var painted = paint();
        if (painted != null && !isClosed && Stopwatch.GetElapsedTime(start) > LongPainting
            && DiskRoom.HasSpare(folder) && Interlocked.Add(ref room, -info.BytesSize64) >= 0)
            Write(path, painted);
        return painted;
    }

    private static SKImage? Read(string path, SKImageInfo info)
    {
        try
        {
            using var file = File.OpenRead(path);
            using var pixels = new SKBitmap(info);
            if (file.Length != info.BytesSize64 + SHA256.HashSizeInBytes)
                return null;
            file.ReadExactly(pixels.GetPixelSpan());
            Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
            file.ReadExactly(hash);
            if (!hash.SequenceEqual(SHA256.HashData(pixels.GetPixelSpan())))
                return null;
            pixels.SetImmutable();
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return SKImage.FromBitmap(pixels);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"A kept picture can't be read: {exception.Message}");
            return null;
        }
    }

    private void Write(string path, SKImage image)
    {
        try
        {
            using var picture = image.PeekPixels();
            ReadOnlySpan<byte> pixels = picture.GetPixelSpan<byte>();
            SafeFile.WriteBytes(path, pixels, mustLast: false, end: SHA256.HashData(pixels));
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Close(refusal);
        }
    }

    private void Close(Exception refusal)
    {
        if (!isClosed)
            Log.Warning($"Pictures can't be kept: {refusal.Message}");
        isClosed = true;
        DiskTrouble.Tell(refusal, folder);
    }
}
