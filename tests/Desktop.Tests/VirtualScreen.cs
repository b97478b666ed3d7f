using System.Buffers.Binary;
using System.ComponentModel;
using System.Diagnostics;
using SkiaSharp;

namespace Desktop.Tests;

/// <summary>A display that exists in memory only, for windows that nobody sees but the test.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-screen-");
    private readonly Process server;
    private readonly Process? windowManager;

    /// <param name="hasWindowManager">Gives windows a title bar, as on a player's desktop; else they are bare.</param>
    public VirtualScreen(int width, int height, bool hasWindowManager = false)
    {
        try
        {
            server = Process.Start(new ProcessStartInfo(
                "Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp", "-fbdir", folder.FullName])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
        }
        catch (Win32Exception) when (Environment.GetEnvironmentVariable("CI") == null)
        {
            Assert.Skip("Windows are tested on a virtual screen, and Xvfb is missing");
            throw;
        }

        server.BeginErrorReadLine();
        Name = ":" + server.StandardOutput.ReadLine();
        if (hasWindowManager)
            windowManager = Process.Start(new ProcessStartInfo("openbox", ["--sm-disable"]) { Environment = { ["DISPLAY"] = Name } });
    }

    /// <summary>By which programs find it: the value of DISPLAY.</summary>
    public string Name { get; }

    /// <summary>What can be seen on it now.</summary>
    public SKBitmap Look()
    {
        // The file begins with numbers of four bytes, the highest first: its own header's length is number 0, the picture's
        // width and height are 4 and 5, the bytes of a row 12 and the colours of a table 19, each of 12 bytes.
        const int colourLength = 12;

        using var file = new FileStream(Path.Combine(folder.FullName, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        int Number(int place) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(place * sizeof(int)));
        var picture = new SKBitmap(new SKImageInfo(Number(4), Number(5), SKColorType.Bgra8888, SKAlphaType.Opaque));
        int start = Number(0) + Number(19) * colourLength;
        for (int y = 0; y < picture.Height; y++)
            bytes.AsSpan(start + y * Number(12), picture.RowBytes).CopyTo(picture.GetPixelSpan()[(y * picture.RowBytes)..]);
        return picture;
    }

    /// <summary>Ends the display under its programs, as many a Linux desktop does when its user logs out.</summary>
    public void TakeAway()
    {
        server.Kill();
        server.WaitForExit();
    }

    public void Dispose()
    {
        windowManager?.Kill();
        windowManager?.WaitForExit();
        windowManager?.Dispose();
        TakeAway();
        server.Dispose();
        folder.Delete(true);
    }
}
