using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// A moth who lets out all that is dark, and takes the rent in lamps. She wears the shade of the first one.
internal partial class BugBody
{
    private const float Hem = 152;

    private static readonly SKColor
        Gown = SKColor.Parse("8A2E58"), Silk = SKColor.Parse("FFCE62"), Flame = SKColor.Parse("FFF0B0"), Devil = SKColor.Parse("D2463A"),
        Suit = Ink.Mix(Steel, 0.24f);

    private void AddRent(Layers layers)
    {
        AddGown(layers);
        AddTenant(layers, new(-74, Hem));
        foreach (float side in Sides)
        {
            for (int i = 0; i < 6; i++)
                layers.Add(Curves.Oval(P(side, 3 + i * 3.8f, 29 - i * i * 0.56f), 2.7f, 2.7f), Linen, 0.7f);
        }

        AddRentBook(layers, new(-56, 22));
        AddArm(layers, P(-1, 16, 32), P(-1, 36, 50), P(-1, 45, 36));
        layers.Add(Limb.Along((new(48, 12), 2.2f), (new(100, 4), 2.2f)), Gold, 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(56, 12, 0.9f), (75, 9, 1.12f), (95, 6, 0.9f)])
            AddLantern(layers, new(x, y), size);
        AddArm(layers, P(1, 16, 32), P(1, 36, 40), P(1, 50, 14));
    }

    /// <summary>With as many flounces as floors.</summary>
    private static void AddGown(Layers layers)
    {
        for (int i = 3; i >= 0; i--)
        {
            float top = 50 + i * 20, low = 84 + i * 22.6f, half = 32 + i * 10;
            layers.Add(Curves.Closed(
            [
                P(-1, 15, top - 12), P(1, 15, top - 12), P(1, half * 0.8f, top + 4), P(1, half, low - 4), P(1, half, low - 4),
                .. Enumerable.Range(0, 9).Select(part => P(1, half * (1 - part / 4f), low + (part % 2 == 0 ? -3 : 6))),
                P(-1, half, low - 4), P(-1, half, low - 4), P(-1, half * 0.8f, top + 4),
            ]), Gown.Mix(i % 2 == 0 ? SKColors.White : Dusk, 0.08f));
            layers.Fold(
                (P(-1, half * 0.3f, low - 26), P(-1, half * 0.5f, low - 12), P(-1, half * 0.52f, low), 4),
                (P(1, 2, low - 26), P(1, 3, low - 12), P(1, 1, low), 4),
                (P(1, half * 0.34f, low - 26), P(1, half * 0.54f, low - 12), P(1, half * 0.55f, low), 4));
            layers.Trim(Curves.Open(
                [.. Enumerable.Range(0, 9).Select(part => P(1, half * (1.02f - part * 0.255f), low + (part % 2 == 0 ? -6 : 3)))]), 2.4f, Gold);
        }

        layers.Add(Curves.Closed(
            P(-1, 19, 26), P(-1, 10, 34), P(1, 0, 38), P(1, 10, 34), P(1, 19, 26),
            P(1, 20, 40), P(1, 15, 58), P(1, 0, 64), P(-1, 15, 58), P(-1, 20, 40)), Gown);
        layers.Fold((P(-1, 12, 38), P(-1, 9, 48), P(-1, 10, 58), 3), (P(1, 12, 38), P(1, 9, 48), P(1, 10, 58), 3));
    }

    /// <summary>Two columns: owed and paid. One of them is short.</summary>
    private static void AddRentBook(Layers layers, SKPoint middle)
    {
        using var moved = layers.Move(middle, -10, 1.1f);
        layers.Add(Polygon.Of([new(-25, -17), new(25, -17), new(26, 19), new(-26, 19)]), Leather);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                new(0, -16), new(0, -16), new(side * 12, -20), new(side * 23, -18), new(side * 23, -18), new(side * 24, 15), new(side * 24, 15),
                new(side * 12, 13), new(0, 17), new(0, 17)), Linen, 0.9f);
            for (int line = 0; line < (side < 0 ? 5 : 2); line++)
                layers.Cut(Curves.Open(new(side * 5, -11 + line * 5), new(side * 19, -12.4f + line * 5)), 1.5f, side < 0 ? Red : Ink);
        }
    }

    private static void AddLantern(Layers layers, SKPoint hook, float size)
    {
        using var moved = layers.Move(hook, size: size);
        layers.Add(Tail.Along((new(-7, 14), 1.3f), (new(-6, 4), 1.3f), (new(0, -1), 1.3f), (new(6, 4), 1.3f), (new(7, 14), 1.3f)), Iron, 0.8f);
        layers.Add(Polygon.Of([new(-6, 16), new(6, 16), new(8, 34), new(-8, 34)]), Silk);
        layers.Tint(Curves.Oval(0, 26, 4.4f, 6.4f), Flame);
        foreach (float x in (ReadOnlySpan<float>)[-7, 0, 7])
            layers.Add(Limb.Along((new(x * 0.86f, 15), 0.9f), (new(x * 1.1f, 34), 0.9f)), Iron, 0.6f);
        layers.Add(Polygon.Of([new(-10, 16), new(-4, 9), new(4, 9), new(10, 16)]), Iron, 0.9f);
        layers.Add(Polygon.Of([new(-10, 33), new(10, 33), new(9, 38), new(-9, 38)]), Iron, 0.9f);
        layers.AddGlow(new(0, 26), 34, Silk.Fade(0.7f));
    }

    /// <summary>The landlord of all below, who is behind with his.</summary>
    private static void AddTenant(Layers layers, SKPoint ground)
    {
        using var moved = layers.Move(ground, size: 1.05f);
        foreach (float side in Sides)
            layers.Add(Limb.Along((new(side * 5, -16), 4.4f), (new(side * 7, -3), 3.6f), (new(side * 11, -2), 3)), Suit, 0.9f);
        layers.Add(Curves.Closed(new(-9, -38), new(9, -38), new(13, -24), new(12, -10), new(0, -8), new(-12, -10), new(-13, -24)), Suit);
        layers.Add(Polygon.Of([new(-4, -37), new(4, -37), new(0, -24)]), Linen, 0.7f);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((new(side * 6, -56), 3), (new(side * 13, -61), 2.4f), (new(side * 14, -70), 0.5f)), Horn, 0.8f);
            layers.Add(Limb.Along((new(side * 10, -34), 3.8f), (new(side * 17, -42), 3.4f), (new(side * 9 + 8, -62), 3)), Suit, 0.9f);
        }

        layers.Add(Curves.Oval(0, -47, 10, 11), Devil);
        layers.Add(Curves.Closed(new(-6, -41), new(0, -39), new(6, -41), new(4, -33), new(0, -28), new(-4, -33)), Ink, 0.8f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(side * 4 + 1, -49, 2.9f, 3.4f), SKColors.White, 0.7f);
            layers.Tint(Curves.Oval(side * 4 + 2, -50, 1.4f, 1.7f), Ink);
            layers.Pen((new(side * 1.6f, -55), new(side * 4, -57), new(side * 8, -53), 1.2f));
        }

        AddLantern(layers, new(10, -88), 0.72f);
    }

    /// <summary>Of the first lamp, with its fringe.</summary>
    private void AddLampshade(Layers layers)
    {
        foreach (float side in Sides)
        {
            (SKPoint Place, float Radius)[] plume =
                [(P(side, 18, -16), 1.6f), (P(side, 34, -30), 3.4f), (P(side, 54, -38), 4.6f), (P(side, 74, -34), 3.6f), (P(side, 86, -22), 0.6f)];
            layers.Add(Tail.Along(plume), pale, 0.8f);
            var rib = Tail.Bend(plume);
            layers.Cut(Curves.Open([.. rib.Select(part => part.Place)]), 1, pale.Mix(Dusk, 0.5f));
            foreach (var (place, half) in rib.Skip(3).SkipLast(2))
            {
                foreach (float way in (ReadOnlySpan<float>)[-16, -126])
                    layers.Cut(Curves.Open(place, Limb.From(place, side > 0 ? way : -180 - way, half)), 0.7f, pale.Mix(Dusk, 0.4f));
            }
        }

        using var moved = layers.Move(new(2, -22), -5);
        foreach (float x in (ReadOnlySpan<float>)[-30, -23, -16, -9, -2, 5, 12, 19, 26])
            layers.Add(Limb.Along((new(x + 2, 0), 1.4f), (new(x + 2, 8 - x * x * 0.003f), 1.1f)), Red, 0.6f);
        layers.Add(Curves.Closed(
            new(-13, -40), new(-13, -40), new(0, -43), new(13, -40), new(13, -40), new(20, -18), new(34, 1), new(34, 1), new(0, 6), new(-34, 1),
            new(-34, 1), new(-20, -18)), Silk);
        layers.Fold(
            (new(-7, -36), new(-10, -18), new(-19, 0), 3), (new(0, -38), new(0, -18), new(0, 2), 3), (new(7, -36), new(10, -18), new(19, 0), 3));
        layers.Trim(Curves.Open(new(-34, 0), new(0, 5), new(34, 0)), 3.6f, Red, Gold);
        layers.Trim(Curves.Open(new(-13, -39), new(0, -42), new(13, -39)), 3, Red);
        layers.AddGlow(new(0, -14), 52, Silk.Fade(0.7f));
    }
}
