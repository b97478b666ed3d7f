using SkiaSharp;

namespace Engine.Content;

/// <summary>The size and the look for which a copy of a picture was made.</summary>
/// <param name="Unit">Size of a virtual pixel on the canvas, 256 for one pixel: borders and shadows follow it.</param>
/// <param name="Tint">Red, green and blue that are already multiplied in.</param>
/// <param name="Lie">Of a copy that shows the picture turned.</param>
internal readonly record struct CopyKey(int Width, int Height, int Unit, CopyLook Look, int Tint, Lie Lie = default)
{
    public const int OneUnit = 256;
    public const int NoTint = 0xFFFFFF;

    public static readonly CopyKey Natural = default;

    public long Area => (long)Width * Height;

    public float Scale => Unit / (float)OneUnit;

    /// <summary>Whether it asks for just the size that the picture has by itself.</summary>
    public bool IsNaturalOf(SpriteData data) => Width == data.Width && Height == data.Height && Unit == OneUnit;
}

[Flags]
internal enum CopyLook : byte { Plain = 0, Tiled = 1, Open = 2, Mirrored = 4, Gray = 8 }

/// <summary>How a turned picture lies on the canvas, to the fraction of a pixel.</summary>
/// <param name="Part">Of the picture, as it is drawn.</param>
internal readonly record struct Lie(SKMatrix Place, Box2 Part);

/// <summary>A picture in memory, ready to be put on the canvas.</summary>
internal sealed class PictureCopy(Texture owner, in CopyKey key, SKImage image)
{
    public readonly CopyKey Key = key;

    public Texture Owner => owner;

    public SKImage Image => image;

    /// <summary>The part outside of which a large picture is empty, if there is one.</summary>
    public SKRectI? Extent { get; } = Opacity.FindExtent(image);

    public long Size => 4L * image.Width * image.Height;

    public PictureCopy? Newer { get; set; }

    public PictureCopy? Older { get; set; }

    /// <summary>The drawing in which it was used last.</summary>
    public int LastDrawing { get; set; }
}
