using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A squid that collects ships, looks at each through its lens, and throws away the bottles.</summary>
internal static class Collector
{
    public static readonly Errand Errand = new(94, AddBody, AddBefore) { Core = IBeastBody.Uncut };

    private static void AddBody(Layers layers, Coat coat)
    {
        var far = coat.Own.Mix(Dusk, 0.18f);
        AddBottle(layers, new(76, -78), 242);
        Tentacle.Add(layers, far, coat.Pale, 1, (new(14, 16), 12), (new(50, 16), 12), (new(82, -8), 10), (new(96, -46), 8.4f), (new(88, -74), 7),
            (new(66, -72), 5), (new(62, -84), 2.6f), (new(70, -88), 0.8f));
        AddShip(layers, new(-84, -34), 1.5f, 6, Linen);
        Tentacle.Add(layers, far, coat.Pale, -1, (new(-14, 18), 12), (new(-44, 34), 12), (new(-80, 32), 11), (new(-102, 6), 9.4f),
            (new(-92, -20), 7.6f), (new(-68, -30), 6), (new(-58, -50), 3), (new(-68, -56), 0.8f));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
            layers.Add(Tail.Along((new(side * 14, 40), 12), (new(side * 50, 72), 12), (new(side * 86, 80), 9), (new(side * 104, 66), 4)),
                coat.Own.Mix(Dusk, 0.22f));
        AddLens(layers);
        Tentacle.Add(layers, coat.Own, coat.Pale, 1, (new(12, 36), 12), (new(36, 62), 12), (new(66, 58), 10), (new(70, 34), 8), (new(52, 26), 6),
            (new(42, 36), 3.4f), (new(50, 42), 0.8f));
        foreach (float side in Halves.Sides)
            layers.Add(Tail.Along((new(side * 9, 42), 11), (new(side * 13, 68), 12), (new(side * 26, 83), 8), (new(side * 42, 80), 4),
                (new(side * 44, 70), 0.8f)), coat.Own.Mix(Dusk, side > 0 ? 0.08f : 0));
    }

    /// <summary>Before the right eye, which looks large in it.</summary>
    private static void AddLens(Layers layers)
    {
        var eye = OctopusBody.Lens;
        layers.Add(Limb.Along((eye + new SKSize(14, 10), 3.4f), (eye + new SKSize(46, 34), 4.4f)), Wood);
        layers.Add(Curves.Oval(eye, 21, 21), Gold);
        layers.Add(Curves.Oval(eye, 17, 17), SKColor.Parse("D8F0F4"), 0.8f);
    }

    /// <summary>It sails to the right.</summary>
    private static void AddShip(Layers layers, SKPoint deck, float size, float turn, SKColor sails)
    {
        using var moved = layers.Move(deck, turn, size);
        layers.Add(Limb.Along((new(26, -4), 1.6f), (new(42, -14), 1)), Wood, 0.8f);
        foreach (var (x, high) in (ReadOnlySpan<(float, float)>)[(-14, 42), (10, 50)])
        {
            layers.Add(Limb.Along((new(x, 0), 1.8f), (new(x, -high), 1.4f)), Wood, 0.8f);
            layers.Add(Polygon.Of(new(x, -high - 6), new(x - 13, -high - 3), new(x, -high)), Red, 0.8f);
            for (int i = 0; i < 2; i++)
            {
                float top = -high + 3 + i * high * 0.42f, low = top + high * 0.38f, half = 9 + i * 2.4f;
                layers.Add(Curves.Closed(
                    new(x - half, top), new(x - half, top), new(x + half, top), new(x + half, top), new(x + half + 6, (top + low) / 2),
                    new(x + half + 1, low), new(x + half + 1, low), new(x - half, low), new(x - half, low), new(x - half + 5, (top + low) / 2)),
                    sails, 0.9f);
            }
        }

        new Guest(layers, new(-25, -9), 0.66f, 4).Add(isLost: true);
        layers.Add(Curves.Closed(
            new(-32, -12), new(-32, -12), new(-20, -11), new(-18, -3), new(14, -2), new(32, -8), new(32, -8), new(26, 8), new(14, 15), new(-18, 15),
            new(-29, 6)), Wood);
        layers.Trim(Curves.Open(new(-33, -3), new(-16, 3), new(14, 4), new(34, -2)), 2, Gold);
        foreach (float x in (ReadOnlySpan<float>)[-20, -9, 2, 13])
            layers.Tint(Curves.Oval(x, 9, 1.8f, 1.8f), Ink);
    }

    /// <summary>Empty, and without its cork.</summary>
    private static void AddBottle(Layers layers, SKPoint middle, float turn)
    {
        var glass = SKColor.Parse("8FD0B8");
        using var moved = layers.Move(middle, turn);
        layers.Add(Curves.Closed(
            new(-34, -13), new(-34, -13), new(8, -14), new(18, -6), new(32, -5), new(32, -5), new(32, 5), new(32, 5), new(18, 6), new(8, 14),
            new(-34, 13), new(-34, 13)), glass);
        layers.Tint(Curves.Closed(new(-30, -10), new(8, -11), new(14, -6), new(-30, -5)), SKColors.White.Fade(0.75f));
        layers.Tint(Curves.Closed(new(-30, 2), new(6, 3), new(6, 10), new(-30, 10)), SKColor.Parse("3F8A88").Fade(0.5f));
        layers.Add(Limb.Along((new(31, -5), 2.6f), (new(31, 5), 2.6f)), glass.Mix(SKColors.White, 0.3f), 0.9f);
    }
}
