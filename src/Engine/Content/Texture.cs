using SkiaSharp;

namespace Engine.Content;

/// <summary>
/// A picture that widgets show. It is a handle: many widgets share it and any of them may unload it; when it is drawn
/// again, it loads again. Only <see cref="Discard"/> is for good, and then it draws nothing.
/// </summary>
public sealed class Texture
{
    public string Name { get; private set; } = "";

    /// <summary>The natural size in pixels.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    public bool IsLoaded => false;

    /// <summary>Its content is gone for good, as when its bundle was unloaded with all that came from it.</summary>
    public bool IsDiscarded => false;

    /// <summary>A picture file's content; null when it is none.</summary>
    public static Texture? FromBytes(string name, byte[] file) => null;

    /// <summary>Takes over the image.</summary>
    public static Texture FromImage(string name, SKImage image) => new();

    public static Texture? FromSource(IPictureSource source, string name) => null;

    /// <summary>Frees the memory until it is drawn again.</summary>
    public void Unload() { }

    public void Discard() { }
}
