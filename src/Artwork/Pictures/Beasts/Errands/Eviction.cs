using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>How a landlord with large hands collects: he turns the house over and shakes it. The tenants are at home.</summary>
internal static class Eviction
{
    public static readonly Errand Errand = new(116, null, AddBefore) { Core = (-74, 78) };

    private static readonly SKColor Plaster = SKColor.Parse("F2E0C0"), Tile = SKColor.Parse("C8503C"), Paint = SKColor.Parse("3F88A8"),
        Lamplight = SKColor.Parse("FFD870");

    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Arm(P(side, 45, 50), P(side, 62, 88), P(side, 44, 68), 14, 13.5f, 11.5f, 11, 8.6f), coat.Own.Mix(Dusk, 0.05f),
                joint: P(side, 38, 42));
        using (layers.Move(new(2, 57), 174, 0.88f))
            AddHouse(layers);
        AddCoins(layers);
        foreach (float side in Sides)
            Fist.Add(layers, P(side, 46, 66), P(side, 36, 60), -90, side > 0 ? 180 : 0, 1.5f, coat.Own);
    }

    /// <summary>Upright, with its middle between the floors.</summary>
    private static void AddHouse(Layers layers)
    {
        layers.Add(Polygon.Of([new(14, -28), new(24, -28), new(24, -54), new(14, -54)]), SKColor.Parse("A89C98"));
        layers.Add(Polygon.Of([new(-32, -16), new(32, -16), new(32, 24), new(-32, 24)]), Plaster);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-32, 4), new(32, 4)), (new(-32, 24), new(-18, 4)), (new(32, 24), new(18, 4)),
            (new(-29, -16), new(-29, 24)), (new(29, -16), new(29, 24)),
        ])
            layers.Tint(Limb.Along((from, 1.7f), (to, 1.7f)), Wood);
        layers.Add(Polygon.Of([new(-40, -14), new(-22, -42), new(22, -42), new(40, -14)]), Tile);
        for (int row = 0; row < 3; row++)
        {
            for (int i = -4; i <= 4; i++)
                layers.Tint(Curves.Closed(new(i * 9 - 4, -17 - row * 9), new(i * 9, -12 - row * 9), new(i * 9 + 4, -17 - row * 9),
                    new(i * 9, -14.6f - row * 9)), Tile.Mix(Dusk, 0.45f));
        }

        // The door has opened, and so has a mouth or two.
        layers.Add(Polygon.Of([new(-7, 7), new(7, 7), new(7, 24), new(-7, 24)]), Lamplight, 0.9f);
        layers.Add(Polygon.Of([new(7, 7), new(17, 11), new(17, 28), new(7, 24)]), Paint, 0.9f);
        foreach (var (x, hair) in (ReadOnlySpan<(float, SKColor?)>)[(-17, Leather), (17, Straw)])
        {
            layers.Add(Polygon.Of([new(x - 9, -13), new(x + 9, -13), new(x + 9, 3), new(x - 9, 3)]), Lamplight, 0.9f);
            Villagers.AddHead(layers, new(x, -6), 0.7f, hair, new(0, -1.4f));
        }
    }

    /// <summary>All that was under the mattress.</summary>
    private static void AddCoins(Layers layers)
    {
        foreach (var (x, y, across, down) in (ReadOnlySpan<(float, float, float, float)>)[
            (-38, 82, 6, 2), (-27, 92, 6, 6), (-42, 97, 2.2f, 6), (24, 92, 2.2f, 6), (37, 82, 6, 6), (39, 99, 6, 2),
            (-21, 107, 6, 2.4f), (21, 109, 6, 6),
        ])
            layers.Add(Curves.Oval(x, y, across, down), Gold.Mix(SKColors.White, 0.15f), 0.9f);
    }
}
