using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A dragon that spreads her wings over her nest. It is built of market stalls, which keep the eggs warm as long as they burn.</summary>
internal static class Hatching
{
    public static readonly Errand Errand = new(192, AddBody, AddBefore)
    {
        Bust = 90, Core = IBeastBody.Uncut, Head = Wyrm.HeadAt(new(26, 14), 24, 1.36f, 1.08f),
    };

    private static readonly SKColor Fire = SKColor.Parse("F0641E"), Heart = SKColor.Parse("FFC23C");

    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
            AddWing(layers, side, coat);
        layers.Add(Tail.Along((new(-40, 130), 18), (new(-84, 136), 13), (new(-106, 112), 8), (new(-98, 88), 3)), coat.Own.Mix(Dusk, 0.15f));
        Wyrm.AddNeck(layers, coat, 15, coat.Own.Mix(Horn, 0.5f),
            (new(-6, 146), 44), (new(-24, 112), 42), (new(-34, 72), 31), (new(-28, 36), 24), (new(-4, 14), 20), (new(18, 14), 18));
        layers.Tint(Curves.Closed(new(-14, -10), new(6, -6), new(16, 34), new(-4, 44), new(-20, 30)), Dusk.Fade(0.4f));
    }

    /// <summary>The nest.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (var (x, tip) in (ReadOnlySpan<(float, float)>)[(-92, 84), (-66, 70), (-46, 94), (42, 88), (64, 66), (90, 82)])
        {
            foreach (var (share, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, Fire), (0.6f, Heart)])
            {
                float top = float.Lerp(140, tip, share);
                Flames.AddTongue(layers, new(x, 166), new(x + 7, float.Lerp(166, top, 0.4f)), new(x - 5 * share, float.Lerp(166, top, 0.72f)),
                    new(x + 4, top), 15 * share, colour);
            }
        }

        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-32, 126, -14), (24, 128, 12), (-4, 121, 2)])
            AddEgg(layers, new(x, y), turn, coat.Pale);
        AddStall(layers, new(-64, 190), -9, SKColor.Parse("C8383E"));
        AddStall(layers, new(66, 190), 10, SKColor.Parse("3F78C4"));
        AddStall(layers, new(0, 192), 2, SKColor.Parse("3E9A58"));
        layers.AddGlow(new(-66, 120), 50, Fire.Fade(0.4f));
        layers.AddGlow(new(66, 116), 50, Fire.Fade(0.4f));
    }

    /// <summary>It reaches over all that is hers.</summary>
    private static void AddWing(Layers layers, float side, Coat coat)
    {
        SKPoint P(float x, float y) => new(-8 + side * x, y);
        layers.Add(Curves.Closed(
            P(6, 74), P(20, 14), P(60, -66), P(60, -66), P(88, -46), P(116, 2), P(116, 2), P(100, 16), P(114, 66), P(114, 66), P(92, 64), P(94, 112),
            P(94, 112), P(70, 92), P(58, 126), P(58, 126), P(30, 120)), coat.Dark.Mix(Dusk, side > 0 ? 0.2f : 0));
        var (wrist, bone) = (P(60, -64), coat.Own.Mix(Dusk, 0.16f));
        foreach (var (middle, tip) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (P(94, -34), P(116, 2)), (P(92, 10), P(114, 66)), (P(76, 30), P(94, 112)), (P(56, 40), P(58, 126)),
        ])
            layers.Add(Tail.Along((wrist, 3.4f), (middle, 2.4f), (tip, 0.6f)), bone, 0.8f);
        layers.Add(Limb.Along((P(8, 76), 9), (P(24, 18), 6.4f), (wrist, 4.6f)), bone);
        layers.Add(Tail.Along((wrist, 4), (P(66, -78), 2.6f), (P(78, -86), 0.5f)), Horn, 0.9f);
    }

    private static void AddEgg(Layers layers, SKPoint middle, float turn, SKColor colour)
    {
        using var moved = layers.Move(middle, turn);
        layers.Add(Curves.Closed(new(0, -24), new(12, -18), new(19, 4), new(12, 20), new(-12, 20), new(-19, 4), new(-12, -18)),
            colour.Mix(Linen, 0.6f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-6, -8, 3.4f), (7, -2, 4), (-9, 5, 2.6f), (3, -15, 2.2f)])
            layers.Tint(Curves.Oval(x, y, size, size), Red.Fade(0.75f));
    }

    /// <summary>A market stall under its awning, with apples that nobody has paid for.</summary>
    private static void AddStall(Layers layers, SKPoint foot, float turn, SKColor cloth)
    {
        using var moved = layers.Move(foot, turn);
        layers.Add(Polygon.Of(new(-27, -40), new(27, -40), new(27, 0), new(-27, 0)), Ink.Mix(Wood, 0.3f));
        for (int i = 0; i < 6; i++)
            layers.Add(Curves.Oval(-20 + i * 8, -16, 4.6f, 4.6f), i % 3 == 1 ? Gold : Red, 0.7f);
        layers.Add(Polygon.Of(new(-30, -14), new(30, -14), new(28, 2), new(-28, 2)), Wood);
        layers.Cut(Curves.Open(new(-28, -6), new(28, -6)), 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[-28, 28])
            layers.Add(Limb.Along((new(x, 0), 2.2f), (new(x, -44), 2.2f)), Wood, 0.8f);
        const int Stripes = 7;
        for (int i = 0; i < Stripes; i++)
        {
            float from = i / (float)Stripes * 2 - 1, to = (i + 1) / (float)Stripes * 2 - 1;
            layers.Add(Curves.Closed(
                new(from * 26, -58), new(from * 26, -58), new(to * 26, -58), new(to * 26, -58), new(to * 36, -40), new(to * 36, -36),
                new((from + to) * 18, -32), new(from * 36, -36), new(from * 36, -40)), i % 2 == 0 ? cloth : Linen, 0.7f);
        }
    }
}
