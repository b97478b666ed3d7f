using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What goes with a lantern that was carved in a hurry, and likes what it sees.</summary>
internal static class Vanity
{
    /// <summary>Where the crate ends.</summary>
    public const float Foot = 92;

    private static readonly SKColor Vine = SKColor.Parse("6E9A3C"), Glass = SKColor.Parse("A8D4EC"), Pencil = SKColor.Parse("5A5E78");

    private static readonly SKPoint Mirror = new(-65, -10);

    /// <summary>On a crate, with the plan that nobody had time for.</summary>
    public static void AddBehind(Layers layers)
    {
        layers.Add(Polygon.Of([new(-52, 40), new(54, 40), new(52, Foot), new(-50, Foot)]), Wood.Mix(Dusk, 0.1f));
        foreach (float y in (ReadOnlySpan<float>)[58, 76])
            layers.Cut(Curves.Open(new(-51, y), new(53, y)), 1.2f);
        foreach (float side in Halves.Sides)
            layers.Add(Polygon.Of([new(1 + side * 40, 38), new(1 + side * 52, 38), new(1 + side * 50, Foot), new(1 + side * 40, Foot)]), Wood, 0.9f);
        layers.Add(Polygon.Of([new(-20, 48), new(22, 46), new(24, 83), new(-18, 86)]), Linen.Mix(SKColors.White, 0.4f));
        layers.Cut(Curves.Oval(2, 67, 15, 13), 1.4f, Pencil);
        foreach (float side in Halves.Sides)
            layers.Tint(Polygon.Of([new(2 + side * 4, 65), new(2 + side * 7.4f, 58), new(2 + side * 11, 65)]), Pencil);
        layers.Tint(Curves.Closed(new(-9, 69), new(-9, 69), new(2, 73), new(13, 69), new(13, 69), new(8, 77), new(-4, 77)), Pencil);
        layers.Add(Curves.Oval(2, 49, 2, 2), Red, 0.7f);
        layers.Add(Tail.Along((new(-34, 26), 4.6f), (new(-56, 44), 4.2f), (new(-75, 42), 3.6f), (new(-70, 28), 3.2f)), Vine);
        layers.Add(Tail.Along((new(34, 24), 4.4f), (new(60, 34), 3.8f), (new(74, 24), 3), (new(68, 14), 2.2f), (new(61, 20), 1)), Vine);
    }

    public static void Add(Layers layers, SKColor rind)
    {
        AddMirror(layers, rind);
        layers.Add(Tail.Along((new(-75, 34), 3.4f), (new(-63, 34), 3.4f), (new(-59, 27), 3), (new(-69, 23), 1.8f)), Vine, 0.9f);
        // Whoever carved it was called away.
        layers.Add(Polygon.Of([new(36, -3), new(62, -24), new(69, -15), new(44, 8)]), Steel);
        layers.Add(Limb.Along((new(65, -20), 5), (new(80, -34), 5.4f)), Wood);
        layers.Tint([Curves.Oval(69, -23.6f, 1.3f, 1.3f), Curves.Oval(77, -31, 1.3f, 1.3f)], Gold);
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-46, 40, 20), (-36, 42, -30), (38, 42, 40), (47, 39, -10)])
            layers.Add(Tail.Along((new(x, y), 1), (Limb.From(new(x, y), turn, 4), 2.8f), (Limb.From(new(x, y), turn, 8), 1.6f)), Horn, 0.8f);
    }

    /// <summary>It looks back at it.</summary>
    private static void AddMirror(Layers layers, SKColor rind)
    {
        using var moved = layers.Move(Mirror, -8);
        layers.Add(Limb.Along((new(0, 20), 3.4f), (new(2, 48), 4.2f)), Gold);
        layers.Add(Curves.Oval(0, 0, 21, 25), Gold);
        layers.Polish(0.6f);
        layers.Add(Curves.Oval(0, 0, 16.4f, 20), Glass, 0.9f);
        layers.Tint(Curves.Oval(3, 6, 14, 13), rind);
        layers.Tint(Curves.Closed(new(0, -6), new(4, -6), new(7, -15), new(4, -15)), Vine);
        layers.Tint([
            Polygon.Of([new(-6, 3), new(-2, -3), new(1, 3)]), Polygon.Of([new(6, 2), new(10, -2), new(12, 4)]),
            Curves.Closed(new(-6, 7), new(-6, 7), new(3, 10), new(14, 5), new(14, 5), new(8, 15), new(-1, 14)),
        ], SKColor.Parse("FFF0A0"));
        layers.Tint(Polygon.Of([new(-18, -2), new(-4, -22), new(1, -22), new(-18, 6)]), SKColors.White.Fade(0.6f));
    }
}
