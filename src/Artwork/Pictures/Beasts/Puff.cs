using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Dust, smoke and steam, in one piece.</summary>
internal static class Puff
{
    public static SKPath Of(float x, float y, float size)
    {
        using var cloud = new SKPathBuilder();
        foreach (var (across, down, share) in (ReadOnlySpan<(float, float, float)>)[
            (0, -0.3f, 0.8f), (-0.8f, 0.1f, 0.6f), (0.8f, 0, 0.64f), (0.3f, 0.3f, 0.7f), (-0.4f, 0.4f, 0.6f), (1.3f, 0.4f, 0.4f), (-1.3f, 0.5f, 0.4f),
        ])
            cloud.AddCircle(x + across * size, y + down * size, share * size);
        return cloud.Detach();
    }
}
