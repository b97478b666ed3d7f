using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Makes copies of pictures at the size and in the look in which they are shown.</summary>
internal static class CopyMaker
{
    /// <summary>Above this many pixels to a side a picture is drawn stretched.</summary>
    public const int LongestSide = 4096;

    // A picture on its own pixels needs no sampling; on the CPU that and the missing smoothing make it quick.
    public static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    public static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);
    public static readonly SKSamplingOptions Smaller = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    public static readonly SKSamplingOptions Larger = new(SKCubicResampler.Mitchell);

    private static readonly SKPaint Paint = new();

    /// <param name="unscaled">The copy from which a container's smaller one may be taken.</param>
    public static SKImage? FindOrMake(Texture texture, in CopyKey key, in CopyKey unscaled)
    {
        if (texture.Find(key) is { } found)
            return found;
        var plain = Plain(key);
        if (key == plain)
            return MakePlain(texture, key, Plain(unscaled));
        if (FindOrMake(texture, plain, unscaled) is not { } image)
            return null;

        using var surface = MakeSurface(key, image);
        var canvas = surface.Canvas;
        if (key.Look.HasFlag(CopyLook.Mirrored))
            canvas.Scale(-1, 1, key.Width / 2f, 0);
        Paint.ColorFilter = Tints.Find(key.Tint, key.Look.HasFlag(CopyLook.Gray));
        canvas.DrawImage(image, 0, 0, Exact, Paint);
        Paint.ColorFilter = null;
        if (key.Look.HasFlag(CopyLook.Open))
        {
            var border = texture.Data.Border * key.Scale;
            canvas.ClipRect(new SKRect(border.Left, border.Top, key.Width - border.Right, key.Height - border.Bottom));
            canvas.Clear();
        }

        return texture.Keep(key, surface.Snapshot());
    }

    /// <summary>Lets another thread begin with what <see cref="FindOrMake"/> will need.</summary>
    public static void Prepare(Texture texture, in CopyKey key)
    {
        var plain = Plain(key);
        if (!texture.Has(key) && !texture.Has(plain))
            texture.Prepare(plain.Look.HasFlag(CopyLook.Tiled) ? TileOf(texture.Data, key) : plain);
    }

    /// <summary>Fills a box with a picture of natural size.</summary>
    /// <param name="unit">The size in which one of its pixels appears.</param>
    public static void Fill(
        SKCanvas canvas, SKImage image, SpriteData data, SKRect box, CopyLook look, float unit, SKSamplingOptions sampling, SKPaint paint)
    {
        bool isTiled = look.HasFlag(CopyLook.Tiled);
        if (look.HasFlag(CopyLook.Mirrored))
            canvas.Scale(-1, 1, box.MidX, 0);
        if (!isTiled && data.Border.IsNone)
        {
            canvas.DrawImage(image, box, sampling, paint);
            return;
        }

        // The image may be finer than its data say: a scaled copy, or a part of a larger sheet.
        float density = (float)image.Width / data.Width;
        var slices = new Slices(image, data.Border * density, unit / density, look.HasFlag(CopyLook.Open), sampling, paint);
        if (isTiled)
            slices.Tile(canvas, box);
        else
            slices.Stretch(canvas, box);
    }

    /// <summary>Any thread may ask for it.</summary>
    public static SKImage Scale(SKImage image, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, image.AlphaType));
        surface.Canvas.DrawImage(image, new SKRect(0, 0, width, height), SamplingFor(image, width, height));
        return surface.Snapshot();
    }

    private static SKImage? MakePlain(Texture texture, in CopyKey key, in CopyKey unscaled)
    {
        var data = texture.Data;
        float unit = key.Scale;
        var box = new SKRect(0, 0, key.Width, key.Height);
        if (key.Unit < unscaled.Unit && texture.Find(unscaled) is { } large)
        {
            using var smaller = MakeSurface(key, large);
            smaller.Canvas.DrawImage(large, box, SamplingFor(large, key.Width, key.Height), Paint);
            return texture.Keep(key, smaller.Snapshot());
        }

        SKImage? source;
        SKSamplingOptions sampling;
        if (key.Look.HasFlag(CopyLook.Tiled))
        {
            // Tiles that were resampled one by one would show their seams.
            var tile = TileOf(data, key);
            source = FindOrMake(texture, tile, tile);
            sampling = Exact;
        }
        else
        {
            if (key.IsNaturalOf(data))
                return texture.Natural;
            if (texture.DrawAt(key) is { } drawn)
                return texture.Keep(key, drawn);
            source = texture.Natural;
            if (source == null)
                return null;
            sampling = SamplingFor(source, key.Width, key.Height);
        }

        if (source == null)
            return null;
        using var surface = MakeSurface(key, source);
        Fill(surface.Canvas, source, data, box, key.Look, unit, sampling, Paint);
        return texture.Keep(key, surface.Snapshot());
    }

    /// <summary>Down to half its size a picture needs no mipmaps, which take long to make.</summary>
    private static SKSamplingOptions SamplingFor(SKImage image, int width, int height)
    {
        if (width >= image.Width && height >= image.Height)
            return Larger;
        return width * 2 >= image.Width && height * 2 >= image.Height ? Linear : Smaller;
    }

    private static CopyKey Plain(in CopyKey key) => key with { Tint = CopyKey.NoTint, Look = key.Look & CopyLook.Tiled };

    private static CopyKey TileOf(SpriteData data, in CopyKey key) =>
        new(Scaled(data.Width, key.Scale), Scaled(data.Height, key.Scale), key.Unit, CopyLook.Plain, CopyKey.NoTint);

    private static int Scaled(int length, float unit) => Math.Max((int)MathF.Round(length * unit), 1);

    /// <summary>For a copy of a picture without see-through pixels, which has none either, nobody need look for them.</summary>
    private static SKSurface MakeSurface(in CopyKey key, SKImage source)
    {
        bool isOpaque = source.AlphaType == SKAlphaType.Opaque && (key.Look & (CopyLook.Tiled | CopyLook.Open)) == 0;
        return SKSurface.Create(
            new SKImageInfo(key.Width, key.Height, SKImageInfo.PlatformColorType, isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul));
    }
}
