using Artwork.Pictures.People;
using SkiaSharp;
using Layers = Artwork.Pictures.People.Layers;

namespace Artwork.Pictures.Beasts;

/// <summary>Wings of skin, spread behind a beast.</summary>
internal static class Wings
{
    private static readonly SKColor Shade = SKColor.Parse("2A1040");

    /// <param name="root">Between the shoulders.</param>
    public static void Add(Layers layers, SKPoint root, float size, SKColor bone, SKColor skin)
    {
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            SKPoint P(float x, float y) => new(root.X + side * x * size, root.Y + y * size);
            layers.Add(Curves.Closed(P(2, 4), P(8, -40), P(36, -112), P(36, -112), P(52, -98), P(72, -58), P(72, -58), P(60, -54), P(65, -24), P(65, -24), P(52, -28), P(48, 0), P(48, 0), P(36, -8), P(20, 10)), skin.Mix(Shade, side > 0 ? 0.3f : 0.12f));
            var (wrist, colour) = (P(37, -112), bone.Mix(Shade, 0.2f));
            foreach (var (middle, tip) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(P(60, -86), P(72, -57)), (P(56, -66), P(65, -23)), (P(43, -52), P(48, 1))])
                layers.Add(Limb.Along((wrist, 2 * size), (middle, 1.4f * size), (tip, 0.4f)), colour, 0.7f);
            layers.Add(Limb.Along((P(6, -4), 4.6f * size), (P(14, -52), 3.8f * size), (wrist, 2.8f * size), (P(36, -124), 0.5f)), colour);
        }
    }
}
