using Engine.Tests.Storage;
using Host;
using SkiaSharp;

namespace Engine.Tests.Headless;

public sealed class PictureFilesTests
{
    private int painted;

    [Fact]
    public void WhatTookLongToPaintIsReadAtTheNextStart()
    {
        using var folder = new TemporaryFolder();
        var files = new PictureFiles();
        Assert.Equal(SKColors.Red, Find(files, "castle", 30));
        Assert.Equal(1, painted);

        files = new PictureFiles();
        Assert.Equal(SKColors.Red, Find(files, "castle", 30));
        Assert.Equal(1, painted);
        Find(files, "castle with a flag", 30);
        Assert.Equal(2, painted);

        foreach (string file in Directory.GetFiles(DataFolder.PathOf("Pictures")))
            File.WriteAllBytes(file, [1, 2, 3]);
        Assert.Equal(SKColors.Red, Find(files, "castle", 30));
        Assert.Equal(3, painted);
    }

    [Fact]
    public void OfANearlyFullDiskNothingIsTaken()
    {
        using var folder = new TemporaryFolder();
        using var disk = new NearlyFullDisk();
        Find(new PictureFiles(), "castle", 30);
        Assert.Empty(Directory.GetFiles(DataFolder.PathOf("Pictures")));
    }

    private SKColor Find(PictureFiles files, string state, int milliseconds)
    {
        using var image = files.FindOrPaint(state, 20, 10, Paint)!;
        using var pixels = SKBitmap.FromImage(image);
        return pixels.GetPixel(19, 9);

        SKImage Paint()
        {
            painted++;
            Thread.Sleep(milliseconds);
            using var surface = SKSurface.Create(new SKImageInfo(20, 10, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            surface.Canvas.Clear(SKColors.Red);
            return surface.Snapshot();
        }
    }
}
