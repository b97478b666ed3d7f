using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>A soft paw with four toes.</summary>
internal static class Paw
{
    /// <param name="way">In degrees, where the toes point.</param>
    public static void Add(Layers layers, SKPoint palm, float way, float size, SKColor fur)
    {
        foreach (float aside in (ReadOnlySpan<float>)[-1.5f, 1.5f, -0.5f, 0.5f])
        {
            var root = Limb.From(Limb.From(palm, way + 90, aside * 4.3f * size), way, (4.6f - MathF.Abs(aside) * 1.3f) * size);
            layers.Add(Limb.Along((root, 2.9f * size), (Limb.From(root, way, 3.4f * size), 2.7f * size)), fur.Mix(SKColors.White, 0.06f), 0.9f);
        }

        layers.Add(Curves.Oval(palm, 7.2f * size, 6 * size), fur, 0);
    }
}
