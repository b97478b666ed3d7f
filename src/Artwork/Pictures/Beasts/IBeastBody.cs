using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>What is seen of a beast: its head, and as much below it as its kind needs.</summary>
internal interface IBeastBody
{
    /// <summary>The core of a body that no frame may cut.</summary>
    static readonly (float Left, float Right) Uncut = (float.MinValue, float.MaxValue);

    /// <summary>What it is up to, which decides where it may be cut off.</summary>
    Errand? Errand => null;

    /// <summary>Where it ends below: at its feet, if a boss is seen down to them.</summary>
    float Foot { get; }

    /// <summary>Where small cards cut it off. By default they show all of it.</summary>
    float Belt => Errand?.Belt ?? Foot;

    /// <summary>Where square ones do, so that its face is seen.</summary>
    float Bust => Errand?.Bust ?? Belt;

    /// <summary>From where to where it must be seen in a frame, which may cut off the rest. By default all of it.</summary>
    (float Left, float Right) Core => Errand?.Core ?? Uncut;

    /// <summary>All that is lit and shaded.</summary>
    void Add(Layers layers);

    /// <summary>What keeps its colours in any light: eyes, teeth, whiskers.</summary>
    void DrawFeatures(SKCanvas canvas);
}
