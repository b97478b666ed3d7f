using SkiaSharp;

namespace Engine.Content;

/// <summary>Where pictures come from that have no file: they are drawn when needed, at the size needed. Names ignore letter case.</summary>
public interface IPictureSource
{
    /// <summary>The names that <see cref="Has"/> knows for sure; others may be covered by a pattern.</summary>
    IEnumerable<string> Names => [];

    /// <summary>Whether somebody really made this picture.</summary>
    bool Has(string name);

    /// <summary>Also for a picture that nobody made, when the source can draw something fitting; null when it can't.</summary>
    SpriteData? Describe(string name);

    /// <summary>The whole picture at this size in pixels. Borders and shadows keep their measures.</summary>
    SKImage? Draw(string name, int width, int height);

    /// <summary>The same for a screen with finer pixels: borders and shadows are <paramref name="scale"/> times as wide.</summary>
    SKImage? Draw(string name, int width, int height, float scale) => Draw(name, width, height);
}
