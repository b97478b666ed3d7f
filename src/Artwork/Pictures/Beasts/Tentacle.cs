using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>An arm of the deep, with its suckers on one side.</summary>
internal static class Tentacle
{
    /// <param name="side">1 if its suckers are on the right as seen from its root, or else -1.</param>
    public static void Add(Layers layers, SKColor skin, SKColor pale, float side, params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        layers.Add(Tail.Along(joints), skin);
        var all = Tail.Bend(joints);
        using SKPathBuilder suckers = new(), hollows = new();
        float since = 99;
        for (int i = 1; i < all.Count - 1; i++)
        {
            var (place, radius) = all[i];
            since += SKPoint.Distance(all[i - 1].Place, place);
            if (since < radius * 1.05f || radius < 1.6f)
                continue;
            since = 0;
            var at = Limb.From(place, Limb.Direction(all[i - 1].Place, all[i + 1].Place) + side * 90, radius * 0.6f);
            suckers.AddCircle(at.X, at.Y, radius * 0.38f);
            hollows.AddCircle(at.X, at.Y, radius * 0.17f);
        }

        layers.Tint(suckers.Detach(), pale);
        layers.Tint(hollows.Detach(), skin.Mix(Dusk, 0.5f));
    }
}
