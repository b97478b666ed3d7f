using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>Kings, and what they eat and hear.</summary>
internal static class Festivity
{
    /// <summary>He sits at dinner, and has no need of a table.</summary>
    /// <param name="seat">Its middle.</param>
    public static void AddKing(Layers layers, SKPoint seat)
    {
        SKPoint At(float x, float y) => seat + new SKPoint(x, y);
        SKColor robe = SKColor.Parse("B8324A"), skin = Villagers.SkinOf(layers);
        layers.Add(Curves.Closed(At(-22, 6), At(-22, 6), At(-19, -14), At(-9, -24), At(9, -24), At(19, -14), At(22, 6), At(22, 6)), robe);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Limb.Along((At(side * 12, -16), 4.6f), (At(side * 25, -8), 4.2f), (At(side * 27, -20), 3.6f)), robe, 0.9f);
            layers.Add(Limb.Along((At(side * 8, 0), 5), (At(side * 12, 10), 4.4f)), robe.Mix(Dusk, 0.2f), 0.9f);
            layers.Add(Limb.Along((At(side * 12, 13), 4), (At(side * 17, 14), 3.4f)), Leather, 0.9f);
        }

        layers.Add(Limb.Along((At(-28, -16), 1.8f), (At(-29, -32), 1.8f)), Linen, 0.8f);
        layers.Add(Curves.Closed(At(-29, -28), At(-24, -34), At(-21, -46), At(-31, -54), At(-41, -47), At(-36, -34)), SKColor.Parse("9A5228"), 0.9f);
        // He has had a bite.
        layers.Tint(((SKPoint[])[At(-22, -48), At(-24, -41), At(-27, -53)]).Select(bite => Curves.Oval(bite, 3.8f, 3.8f)),
            SKColor.Parse("F6D0A0"));
        layers.Add(Curves.Closed(At(20, -40), At(20, -40), At(35, -40), At(35, -40), At(34, -30), At(27, -27), At(21, -30)), Gold, 0.9f);
        layers.Add(Limb.Along((At(27.5f, -27), 1.6f), (At(27.5f, -20), 1.6f)), Gold, 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Oval(At(side * 27.5f, -22), 4, 4), skin, 0.8f);
        layers.Add(Curves.Closed(At(-17, -14), At(-12, -25), At(12, -25), At(17, -14), At(0, -9)), Linen.Mix(SKColors.White, 0.5f), 0.9f);
        Villagers.AddHead(layers, At(0, -33), 1.15f, null, new(0, 0.4f));
        layers.Add(Curves.Closed(At(-12, -30), At(-8, -24), At(0, -27), At(8, -24), At(12, -30), At(10, -16), At(0, -9), At(-10, -16)), Linen, 0.9f);
        layers.Add(Polygon.Of([At(-11, -42), At(-15, -57), At(-6, -51), At(0, -60), At(6, -51), At(15, -57), At(11, -42)]), Gold, 0.9f);
        layers.Tint([Curves.Oval(At(-5, -46), 1.6f, 1.6f), Curves.Oval(At(5, -46), 1.6f, 1.6f)], Red);
    }

    /// <summary>A bent one: somebody has sat on it, more than once. What comes out of it stands on its head.</summary>
    public static void AddTrumpet(Layers layers)
    {
        layers.Add(Tail.Along((new(18, 19), 2), (new(36, 18), 2.2f), (new(50, 18), 2.6f)), Gold);
        layers.Add(Polygon.Of([
            new(46, 15), new(56, -6), new(66, 18), new(73, -2), new(80, 8), new(80, 14), new(74, 13), new(67, 29), new(56, 6), new(50, 21),
        ]), Gold);
        layers.Add(Curves.Closed(
            new(76, 7), new(86, 0), new(94, -16), new(94, -16), new(106, -5), new(110, 11), new(110, 11), new(92, 12), new(78, 15)), Gold);
        layers.Polish(0.4f);
        layers.Add(Curves.Oval(18, 19, 2.8f, 4), Gold);
        layers.IsLoose = true;
        Thing.AddNote(layers, new(92, -48), 1, 168);
        Thing.AddNote(layers, new(66, -46), 0.9f, -150);
        layers.IsLoose = false;
    }

    /// <summary>Three kings, in the right order.</summary>
    public static void AddAudience(Layers layers)
    {
        foreach (var (x, size, robe) in (ReadOnlySpan<(float, float, string)>)[(-62, 1.15f, "4A78B8"), (-4, 1.4f, "8A4AA8"), (60, 1.65f, "B8324A")])
        {
            SKPoint At(float across, float up) => new(x + across * size, 176 - up * size);
            var cloth = SKColor.Parse(robe);
            layers.Add(Curves.Closed(At(-18, -10), At(-18, -10), At(-15, 12), At(0, 18), At(15, 12), At(18, -10), At(18, -10)), cloth);
            layers.Add(Curves.Closed(At(-14, 10), At(-8, 18), At(8, 18), At(14, 10), At(0, 5)), Linen.Mix(SKColors.White, 0.5f), 0.9f);
            Villagers.AddHead(layers, At(0, 26), size, null, new(1, -1));
            layers.Add(Curves.Closed(
                At(-11, 27), At(-8, 19), At(0, 14), At(8, 19), At(11, 27), At(10, 10), At(3, 5), At(0, 1), At(-3, 5), At(-10, 10)),
                Leather.Mix(Linen, (size - 1.1f) * 1.6f), 0.9f);
            layers.Add(Polygon.Of([At(-10, 34), At(-13, 46), At(-5, 41), At(0, 49), At(5, 41), At(13, 46), At(10, 34)]), Gold, 0.9f);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                layers.Add(Limb.Along((At(side * 13, 8), 4.4f * size), (At(side * 22, 14), 4 * size), (At(side * 16, 23), 3.6f * size)), cloth, 0.9f);
                layers.Add(Curves.Oval(At(side * 12, 27), 4.4f * size, 4.8f * size), Villagers.SkinOf(layers), 0.9f);
            }
        }
    }
}
