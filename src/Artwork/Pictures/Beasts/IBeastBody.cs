using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>What is seen of a beast: its head, and as much below it as its kind needs.</summary>
internal interface IBeastBody
{
    /// <summary>Where it ends below.</summary>
    float Foot { get; }

    /// <summary>From where to where it must be seen in a frame, which may cut off the rest. By default all of it.</summary>
    (float Left, float Right) Core => (float.MinValue, float.MaxValue);

    /// <summary>All that is lit and shaded.</summary>
    void Add(Layers layers);

    /// <summary>What keeps its colours in any light: eyes, teeth, whiskers.</summary>
    void DrawFeatures(SKCanvas canvas);
}
