using SkiaSharp;

namespace Engine.Content;

/// <summary>What stands behind a texture: it gives the picture anew whenever its memory was freed.</summary>
internal abstract class PictureContent
{
    /// <summary>The picture itself when it can't be made again, and so always stays in memory.</summary>
    public virtual SKImage? Held => null;

    /// <summary>The picture at its natural size.</summary>
    public abstract SKImage? Load();

    /// <summary>The picture made for a size, when it can be made for any; null: stretch what <see cref="Load"/> gave.</summary>
    public virtual SKImage? DrawAt(int width, int height, float scale) => null;

    /// <summary>The same pixels in memory, in the one layout that the CPU draws quickly.</summary>
    protected static SKImage? ToScreenPixels(SKImage? image)
    {
        if (image == null || (image.ColorType == SKImageInfo.PlatformColorType && image.AlphaType != SKAlphaType.Unpremul && !image.IsLazyGenerated
            && !image.IsTextureBacked))
            return image;
        using (image)
        {
            using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            surface?.Canvas.DrawImage(image, 0, 0, default(SKSamplingOptions));
            return surface?.Snapshot();
        }
    }

    public sealed class Drawn(IPictureSource source, SpriteData data) : PictureContent
    {
        public override SKImage? Load() => DrawAt(data.Width, data.Height, 1f);

        public override SKImage? DrawAt(int width, int height, float scale) =>
            ToScreenPixels(source.Draw(data.Name, width, height, scale));
    }

    public sealed class FileBytes(byte[] file) : PictureContent
    {
        public override SKImage? Load() => ToScreenPixels(SKImage.FromEncodedData(file));

        public override SKImage? DrawAt(int width, int height, float scale)
        {
            using var whole = Load();
            return whole == null ? null : CopyMaker.Scale(whole, width, height);
        }
    }

    public sealed class Sheet(Texture sheet, SKRectI cell) : PictureContent
    {
        public override SKImage? Load() => sheet.Natural?.Subset(cell) is { } part ? ToScreenPixels(part) : null;
    }

    public sealed class Fixed(SKImage image) : PictureContent
    {
        public override SKImage? Held { get; } = ToScreenPixels(image);

        public override SKImage? Load() => Held;
    }
}
