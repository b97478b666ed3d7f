using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>What is seen of a beast: its head, and as much below it as its kind needs.</summary>
internal interface IBeastBody
{
    /// <summary>Where it ends below.</summary>
    float Foot { get; }

    /// <summary>The share of its width that must be seen where a frame cuts it off anyway.</summary>
    float Breadth => 1;

    /// <summary>All that is lit and shaded.</summary>
    void Add(Layers layers);

    /// <summary>What keeps its colours in any light: eyes, teeth, whiskers.</summary>
    void DrawFeatures(SKCanvas canvas);
}
