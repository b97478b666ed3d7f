using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Bodies of dragons whose heads are painted by themselves.</summary>
internal static class Wyrm
{
    /// <summary>Where a head goes that grows out of its neck there.</summary>
    /// <param name="turn">How far it is lowered, in degrees.</param>
    /// <param name="length">That of its snout, as a share of the usual one.</param>
    public static SKMatrix HeadAt(SKPoint nape, float turn, float size, float length = 1) =>
        SKMatrix.CreateTranslation(nape.X, nape.Y).PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(size * length, size)).PreConcat(SKMatrix.CreateTranslation(14, -6));

    /// <summary>A long body that rises from its first joint, with the plates of its belly at the right.</summary>
    /// <param name="spike">How long those on its back are.</param>
    public static void AddNeck(Layers layers, Coat coat, float spike, SKColor horn, params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        var all = Tail.Bend(joints);
        float WayAt(int i) => Limb.Direction(all[Math.Max(i - 1, 0)].Place, all[Math.Min(i + 1, all.Count - 1)].Place);
        SKPoint Beside(int i, float share) => Limb.From(all[i].Place, WayAt(i) + 90, all[i].Radius * share);
        if (spike > 0)
        {
            for (int i = 0; i < all.Count - 3; i += 3)
            {
                SKPoint from = Beside(i, -0.8f), to = Beside(i + 3, -0.8f);
                var tip = Limb.From(Beside(i + 1, -1), WayAt(i + 1) - 118, spike);
                layers.Add(Curves.Closed(from, from, tip, tip, to, to, all[i + 1].Place), horn);
            }
        }

        var whole = Tail.Along(joints);
        var area = whole.TightBounds;
        layers.Add(whole, coat.Own);
        Scales.Lay(layers, area, 8);
        SKPoint[] belly = [.. Enumerable.Range(0, all.Count).Select(i => Beside(i, 1.3f)),
            .. Enumerable.Range(0, all.Count).Reverse().Select(i => Beside(i, 0.42f))];
        layers.Tint(Curves.Closed(belly), coat.Pale);
        for (int i = 1; i < all.Count - 1; i++)
            layers.Pen((Beside(i, 0.42f), Limb.From(Beside(i, 0.7f), WayAt(i), -2.4f), Beside(i, 1), 1.1f));
        layers.Pen([.. Enumerable.Range(0, all.Count - 1).Select(i => (Beside(i, 0.42f), Limb.Towards(Beside(i, 0.42f), Beside(i + 1, 0.42f), 0.5f),
            Beside(i + 1, 0.42f), 0.9f))]);
    }

    /// <summary>It stands flat, and points to the right.</summary>
    public static void AddPaw(Layers layers, SKPoint ankle, float size, SKColor coat)
    {
        SKPoint At(float x, float y) => new(ankle.X + x * size, ankle.Y + y * size);
        for (int i = 2; i >= 0; i--)
        {
            layers.Add(Curves.Closed(At(14 + i * 5, -2 + i * 2), At(24 + i * 4, 0 + i * 2), At(32 + i * 3, 9), At(32 + i * 3, 9), At(18 + i * 4, 8)),
                Horn, 0.9f);
            layers.Add(Limb.Along((At(0, 1), 7 * size), (At(15 + i * 5, 2 + i * 1.4f), 5 * size)), coat.Mix(Dusk, 0.1f - i * 0.04f), 0.9f);
        }
    }

    /// <summary>Claws that are spread to grasp.</summary>
    /// <param name="way">Where they point, in degrees.</param>
    public static void AddClaws(Layers layers, SKPoint wrist, float way, float size, SKColor coat)
    {
        foreach (float turn in (ReadOnlySpan<float>)[-58, 48, -20, 14])
        {
            SKPoint joint = Limb.From(wrist, way + turn, 15 * size), tip = Limb.From(joint, way + turn * 0.4f + 20, 9 * size);
            layers.Add(Limb.Along((wrist, 6 * size), (joint, 4.6f * size), (tip, 3.6f * size)), coat, 0.9f);
            layers.Add(Tail.Along((tip, 3.2f * size), (Limb.From(tip, way + turn * 0.3f + 40, 7 * size), 2.2f * size),
                (Limb.From(tip, way + turn * 0.3f + 56, 14 * size), 0.5f)), Horn, 0.9f);
        }
    }
}
