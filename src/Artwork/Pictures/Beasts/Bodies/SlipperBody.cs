using SkiaSharp;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A slipper that somebody has lost in the dark.</summary>
internal sealed class SlipperBody(SKColor leather) : IBeastBody
{
    public float Foot => 2;

    public void Add(Layers layers) => Belongings.AddSlipper(layers, default, 2, leather);

    public void DrawFeatures(SKCanvas canvas)
    {
    }
}
