using SkiaSharp;

namespace Tools.Bench;

/// <summary>Round stones of 64 pixels, one colour for each name.</summary>
internal sealed class BenchPictures : IPictureSource
{
    public const int Side = 64;

    public bool Has(string name) => true;

    public SpriteData Describe(string name) => new(name, Side, Side, default, default);

    public SKImage Draw(string name, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.FromHsl(name.GetHashCode(StringComparison.Ordinal) % 360, 70, 60) };
        surface.Canvas.DrawRoundRect(new SKRect(2, 2, width - 2, height - 2), width / 4f, height / 4f, paint);
        return surface.Snapshot();
    }
}
