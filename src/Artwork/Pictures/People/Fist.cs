using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>A closed hand: fingers lie side by side along what it holds, the thumb over them.</summary>
internal static class Fist
{
    /// <param name="root">Where the wrist passes into it.</param>
    /// <param name="axis">In degrees, where what it holds points.</param>
    /// <param name="ahead">Where the forearm points.</param>
    /// <param name="forearm">A place on it if it is bare, and passes into the hand without a line.</param>
    public static void Add(
        Layers layers, SKPoint root, SKPoint palm, float axis, float ahead, float size, SKColor skin, SKPoint? forearm = null)
    {
        layers.Add(Limb.Along((root, 5.2f * size), (palm, 7.2f * size)), skin);
        if (forearm is { } arm)
            layers.Add(Limb.Along((arm, 4.3f * size), (root, 4.3f * size)), skin, 0);
        float across = MathF.Cos((axis + 90 - ahead) * MathF.PI / 180) >= 0 ? axis + 90 : axis - 90;
        for (int i = 0; i < 4; i++)
        {
            var knuckle = Limb.From(palm, axis, (5.4f - i * 3.7f) * size);
            layers.Add(Limb.Along(
                (Limb.From(knuckle, across, 4.6f * size), 2.35f * size), (Limb.From(knuckle, across, -2.5f * size), 2.3f * size)), skin, 0.75f);
        }

        var thumb = Limb.From(Limb.From(palm, axis, 1.5f * size), across, -5 * size);
        layers.Add(Limb.Along((thumb, 3 * size), (Limb.From(Limb.From(palm, axis, 6.6f * size), across, 1.5f * size), 2.5f * size)), skin, 0.75f);
    }

    /// <summary>With the forefinger stretched out, at somebody to the side.</summary>
    /// <param name="way">In degrees, where it points.</param>
    public static void AddPointing(Layers layers, SKPoint palm, float way, float size, SKColor skin, SKPoint? forearm = null)
    {
        float up = MathF.Cos(way * MathF.PI / 180) >= 0 ? way - 90 : way + 90;
        SKPoint At(float ahead, float above) => Limb.From(Limb.From(palm, way, ahead * size), up, above * size);
        Add(layers, At(-8, 0.8f), palm, up, way, size, skin, forearm);
        layers.Add(Limb.Along((At(3, 4.3f), 2.6f * size), (At(12, 4.5f), 2.4f * size), (At(20, 3.8f), 1.9f * size)), skin, 0.75f);
    }
}
