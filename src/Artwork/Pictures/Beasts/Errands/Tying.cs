using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A spider's ribbon, around one more story. It had a dragon in it.</summary>
internal static class Tying
{
    public const float Foot = 108;

    /// <summary>One pair stands beside the books, two on them, and the fourth is busy.</summary>
    public static readonly SKPoint[][] Legs =
    [
        [new(10, 2), new(30, -48), new(68, -26), new(84, Foot - 1)], [new(12, 8), new(42, -24), new(64, 6), new(70, 75)],
        [new(14, 14), new(40, 0), new(52, 28), new(45, 75)],
    ];

    private static readonly SKColor Ribbon = SKColor.Parse("F0568A"), Cover = SKColor.Parse("2E7A8A"), Page = SKColor.Parse("F0E0B8");

    public static void Add(Layers layers)
    {
        AddShelf(layers);
        layers.Add(Polygon.Of([new(-25, 56), new(31, 56), new(31, 106), new(-25, 106)]), Cover.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([new(-22, 54), new(28, 54), new(28, 103), new(-22, 103)]), Page);
        layers.Add(Polygon.Of([new(-28, 50), new(24, 50), new(24, 100), new(-28, 100)]), Cover);
        layers.Trim(Polygon.Of([new(-24, 54), new(20, 54), new(20, 96), new(-24, 96)]), 1.6f, Gold);
        layers.AddFigure("dragon-head", new SKRect(3, 78, 19, 94), 0, Tone.Find("gold")!);
        layers.Add(Polygon.Of([new(-5, 49), new(1, 49), new(1, 101), new(-5, 101)]), Ribbon, 0.9f);
        layers.Add(Polygon.Of([new(-29, 69), new(25, 69), new(25, 75), new(-29, 75)]), Ribbon, 0.9f);
        // Both ends are in her hands still.
        foreach (float side in Halves.Sides)
        {
            layers.Add(Tail.Along((new(-2, 71), 2), (new(side * 14, 60), 2), (new(side * 22, 46), 2), (new(side * 36, 41), 2)), Ribbon, 0.9f);
            AddLoop(layers, new(-2, 72), side, 1.5f);
        }

        layers.Add(Curves.Oval(-2, 72, 4.6f, 4.4f), Ribbon.Mix(SKColors.White, 0.2f), 0.9f);
    }

    /// <summary>Those that have found their end.</summary>
    private static void AddShelf(Layers layers)
    {
        foreach (var (left, right, top, leather) in (ReadOnlySpan<(float, float, float, string)>)[
            (-70, -32, 90, "3F6AA8"), (-66, -36, 74, "4A8A5A"), (34, 72, 90, "A8343C"), (38, 68, 74, "C88A2C"),
        ])
        {
            Belongings.AddBook(layers, left, right, top, SKColor.Parse(leather));
            if (top > 80)
                continue;
            var knot = new SKPoint((left + right) / 2 + 3, top - 1);
            layers.Add(Polygon.Of([new(knot.X - 2.4f, top), new(knot.X + 2.4f, top), new(knot.X + 2.4f, 106), new(knot.X - 2.4f, 106)]), Ribbon,
                0.9f);
            foreach (float side in Halves.Sides)
                AddLoop(layers, knot, side, 1);
            layers.Add(Curves.Oval(knot, 3, 2.8f), Ribbon.Mix(SKColors.White, 0.2f), 0.9f);
        }
    }

    private static void AddLoop(Layers layers, SKPoint knot, float side, float size)
    {
        SKPoint At(float x, float y) => new(knot.X + side * x * size, knot.Y + y * size);
        layers.Add(Curves.Closed(At(0, 0), At(8, -9), At(14, -5), At(9, 2)), Ribbon, 0.9f);
    }
}
