using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>To dinner. The guest has just turned it over.</summary>
internal static class Invitation
{
    public const float Foot = 86;

    private static readonly SKColor Roast = SKColor.Parse("B8662C");

    /// <summary>With a platter, which he took for a stage.</summary>
    public static void AddTable(Layers layers)
    {
        if (layers.IsFramed)
            layers.AddPlace(AddCloth);
        layers.Add(Curves.Oval(1, 70, 82, 15), Steel.Mix(SKColors.White, 0.3f));
        layers.Polish(0.6f);
        layers.Add(Curves.Oval(1, 67, 66, 9), Steel.Mix(SKColors.White, 0.1f), 0.8f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-56, 64, 12), (60, 64, 12), (-36, 70, 9), (38, 71, 9)])
            Foliage.AddClump(layers, 4, x, y, size, SKColor.Parse("5FA83C"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-47, 72), (50, 73), (-22, 76), (24, 77)])
        {
            layers.Add(Curves.Oval(x, y, 9, 7), SKColor.Parse("F08A24"), 0.9f);
            layers.Tint(Curves.Oval(x, y, 6.6f, 5), SKColor.Parse("FFC860"));
            foreach (float way in (ReadOnlySpan<float>)[0, 60, 120])
                layers.Cut(Curves.Open(Limb.From(new(x, y), way, -5), Limb.From(new(x, y), way, 5)), 0.8f, SKColor.Parse("F08A24"));
        }
    }

    private static void AddCloth(Layers layers)
    {
        var white = Linen.Mix(SKColors.White, 0.3f);
        Tabletop.Add(layers, 46, 124, white, white.Mix(Dusk, 0.16f), Red);
        layers.IsLoose = true;
        foreach (float x in (ReadOnlySpan<float>)[-70, -22, 26, 74])
            layers.Fold((new(x, 132), new(x + 5, 160), new(x - 2, 220), 6));
        // Laid for somebody else.
        layers.Add(Limb.Along((new(-70, 106), 2.6f), (new(-34, 104), 2)), Steel);
        layers.Add(Limb.Along((new(-34, 104), 4.4f), (new(-29, 104), 4.8f)), Steel);
        foreach (float y in (ReadOnlySpan<float>)[-4, 0, 4])
            layers.Add(Limb.Along((new(-28, 104 + y), 1.3f), (new(-13, 103 + y), 1)), Steel, 0.8f);
        layers.Add(Limb.Along((new(72, 107), 3), (new(44, 105), 2.6f)), Steel.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(new(44, 101), new(44, 101), new(20, 99), new(4, 104), new(4, 104), new(20, 109), new(44, 109), new(44, 109)), Steel);
        layers.Polish(0.5f);
        layers.IsLoose = false;
    }

    /// <param name="wing">The colour of what holds it.</param>
    public static void AddCard(Layers layers, SKColor wing)
    {
        layers.Add(Polygon.Of([new(1, 15), new(-14, 7), new(-14, 23)]), Ink.Mix(Steel, 0.25f), 0.9f);
        layers.Add(Polygon.Of([new(1, 15), new(16, 7), new(16, 23)]), Ink.Mix(Steel, 0.25f), 0.9f);
        layers.Add(Curves.Oval(1, 15, 3.6f, 4), Ink.Mix(Steel, 0.4f), 0.8f);
        using (layers.Move(new(40, 26), 9))
        {
            layers.Add(Polygon.Of([new(-23, -29), new(23, -29), new(23, 27), new(-23, 27)]), Linen.Mix(SKColors.White, 0.5f));
            layers.Cut(Polygon.Of([new(-19.6f, -25.6f), new(19.6f, -25.6f), new(19.6f, 23.6f), new(-19.6f, 23.6f)]), 1, Gold);
            foreach (float x in (ReadOnlySpan<float>)[-7, 1, 9])
                layers.Cut(Curves.Open(new(x, -10), new(x - 3, -14), new(x + 2, -17), new(x - 1, -21)), 1.2f, Steel);
            layers.Add(Curves.Oval(0, 12, 18, 4.4f), Steel, 0.7f);
            foreach (float side in Halves.Sides)
            {
                layers.Add(Limb.Along((new(side * 8, 6), 4.4f), (new(side * 13, -2), 2.4f)), Roast, 0.8f);
                layers.Add(Limb.Along((new(side * 13, -2), 1.4f), (new(side * 15.6f, -6.4f), 1.4f)), Linen, 0.7f);
                layers.Add(Curves.Oval(side * 16, -7.4f, 2.3f, 2), Linen, 0.6f);
            }

            layers.Add(Curves.Closed(new(-13, 11), new(-13, 2), new(-5, -5), new(5, -5), new(13, 2), new(13, 11), new(0, 13)),
                Roast.Mix(SKColors.White, 0.1f), 0.9f);
            foreach (float y in (ReadOnlySpan<float>)[18.4f, 21])
                layers.Cut(Curves.Open(new(-10, y), new(10, y)), 1, Wood);
        }

        for (int i = 0; i < 3; i++)
            layers.Add(Limb.Along((new(60 - i, 36 + i * 7), 4.2f), (new(50 - i, 35 + i * 7), 3.4f)), wing.Mix(Dusk, i * 0.08f), 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-22, -38), (-27, -22), (25, -42)])
            layers.Add(Curves.Closed(new(x, y - 6), new(x, y - 6), new(x - 3.6f, y + 1), new(x, y + 5), new(x + 3.6f, y + 1)),
                SKColor.Parse("A8E0FF"), 0.8f);
    }
}
