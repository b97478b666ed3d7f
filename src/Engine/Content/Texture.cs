using SkiaSharp;

namespace Engine.Content;

/// <summary>
/// A picture that widgets show. It is a handle: many widgets share it and any of them may unload it; when it is drawn
/// again, it loads again. Only <see cref="Discard"/> is for good, and then it draws nothing.
/// </summary>
public sealed class Texture
{
    private readonly List<PictureCopy> copies = [];
    private PictureContent? content;
    private SKColor? onlyColor;

    private Texture(SpriteData data, PictureContent content)
    {
        Data = data;
        this.content = content;
    }

    public string Name => Data.Name;

    /// <summary>The natural size in pixels.</summary>
    public int Width => Data.Width;

    public int Height => Data.Height;

    public SpriteData Data { get; }

    /// <summary>Whether it holds memory now.</summary>
    public bool IsLoaded => copies.Count > 0 || content?.Held != null;

    /// <summary>Its content is gone for good, as when its bundle was unloaded with all that came from it.</summary>
    public bool IsDiscarded => content == null;

    /// <summary>The whole picture at its natural size, for drawing it stretched.</summary>
    internal SKImage? Natural =>
        content?.Held ?? Find(CopyKey.Natural) ?? Keep(CopyKey.Natural, PictureWork.Finish(this, CopyKey.Natural) ?? content?.Load());

    /// <summary>Of a picture that is a single pixel: a plain ground, however large it is drawn.</summary>
    internal SKColor? OnlyColor => content == null || Data is not { Width: 1, Height: 1 } ? null : onlyColor ??= FirstPixel();

    /// <summary>A picture file's content; null when it is none.</summary>
    public static Texture? FromBytes(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec == null ? null : new Texture(Plain(name, codec.Info.Width, codec.Info.Height), new PictureContent.FileBytes(file));
    }

    /// <summary>Takes over the image.</summary>
    public static Texture FromImage(string name, SKImage image) =>
        new(Plain(name, image.Width, image.Height), new PictureContent.Fixed(image));

    /// <summary>Null when the source can't draw it.</summary>
    public static Texture? FromSource(IPictureSource source, string name) =>
        source.Describe(name) is { Width: > 0, Height: > 0 } data ? new Texture(data, new PictureContent.Drawn(source, data)) : null;

    /// <summary>Frees the memory until it is drawn again.</summary>
    public void Unload()
    {
        for (int i = copies.Count - 1; i >= 0; i--)
            PictureCopies.Remove(copies[i]);
    }

    /// <summary>Frees the memory and the content. Widgets that still have the texture draw nothing.</summary>
    public void Discard()
    {
        content?.Held?.Dispose();
        content = null;
        Unload();
        Display.Mark();
    }

    public override string ToString() => $"{Name} ({Width} x {Height})";

    /// <summary>A part of another texture that keeps being drawn from it.</summary>
    internal static Texture FromSheet(Texture sheet, SpriteData data, SKRectI cell) => new(data, new PictureContent.Sheet(sheet, cell));

    /// <summary>The picture made for a size; null when that is best made from the whole picture.</summary>
    internal SKImage? DrawAt(in CopyKey key)
    {
        if (PictureWork.Finish(this, key) is { } ready)
            return ready;
        return content is PictureContent.FileBytes && Has(CopyKey.Natural) ? null : content?.DrawAt(key.Width, key.Height, key.Scale);
    }

    /// <summary>Lets another thread make what will be drawn soon.</summary>
    internal void Prepare(CopyKey key)
    {
        // Nothing else takes long to make.
        if (content is not (PictureContent.Drawn or PictureContent.FileBytes))
            return;
        var maker = content;
        if (key.IsNaturalOf(Data))
            key = CopyKey.Natural;
        if (!Has(key))
            PictureWork.Begin(this, key, key == CopyKey.Natural ? maker.Load : () => maker.DrawAt(key.Width, key.Height, key.Scale));
    }

    internal bool Has(in CopyKey key) => FindCopy(key) != null;

    internal SKImage? Find(in CopyKey key)
    {
        if (FindCopy(key) is not { } copy)
            return null;
        PictureCopies.Touch(copy);
        return copy.Image;
    }

    /// <summary>The <see cref="PictureCopy.Extent"/> of one of its copies.</summary>
    internal SKRectI? ExtentOf(SKImage image)
    {
        foreach (var copy in copies)
        {
            if (copy.Image == image)
                return copy.Extent;
        }

        return null;
    }

    internal SKImage? Keep(in CopyKey key, SKImage? image)
    {
        if (image == null)
            return null;
        if (IsDiscarded)
        {
            // It was still being made.
            image.Dispose();
            return null;
        }

        var copy = new PictureCopy(this, key, Opacity.Mark(image));
        copies.Add(copy);
        PictureCopies.Add(copy);
        return copy.Image;
    }

    internal void Forget(PictureCopy copy) => copies.Remove(copy);

    private SKColor? FirstPixel()
    {
        using var pixels = Natural?.PeekPixels();
        return pixels?.GetPixelColor(0, 0);
    }

    private PictureCopy? FindCopy(in CopyKey key)
    {
        foreach (var copy in copies)
        {
            if (copy.Key == key)
                return copy;
        }

        return null;
    }

    private static SpriteData Plain(string name, int width, int height) => new(name, width, height, default, default);
}
