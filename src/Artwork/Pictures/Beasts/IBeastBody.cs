using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>What is seen of a beast: its head, and as much below it as its kind needs.</summary>
internal interface IBeastBody
{
    /// <summary>The core of a body that no frame may cut.</summary>
    static readonly (float Left, float Right) Uncut = (float.MinValue, float.MaxValue);

    /// <summary>Where it ends below.</summary>
    float Foot { get; }

    /// <summary>From where to where it must be seen in a frame, which may cut off the rest. By default all of it.</summary>
    (float Left, float Right) Core => Uncut;

    /// <summary>All that is lit and shaded.</summary>
    void Add(Layers layers);

    /// <summary>What keeps its colours in any light: eyes, teeth, whiskers.</summary>
    void DrawFeatures(SKCanvas canvas);
}
