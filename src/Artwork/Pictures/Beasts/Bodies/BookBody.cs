using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A book that bites whoever turns to page nine.</summary>
internal sealed class BookBody(Beast beast, SKColor leather) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F2E2BE"), Tongue = SKColor.Parse("C83048");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        // The lower cover, its pages, the throat between, then the upper pages and cover.
        layers.Add(Polygon.Of([new(-58, 34), new(52, 28), new(62, 50), new(56, 66), new(-54, 68), new(-64, 52)]), leather.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(-50, 28), new(48, 22), new(52, 46), new(-52, 52)]), Paper);
        for (int i = 1; i < 5; i++)
            layers.Cut(Curves.Open(new(-51, 28 + i * 5), new(50, 22 + i * 5)), 0.7f, Paper.Mix(Dusk, 0.4f));
        layers.Add(Polygon.Of([new(-52, -12), new(50, -18), new(50, 28), new(-50, 34)]), SKColor.Parse("3A0A1C"), 0.8f);
        layers.Add(Tail.Along((new(0, 16), 9), (new(10, 28), 9), (new(12, 46), 8.4f), (new(24, 60), 7), (new(38, 58), 5)), Tongue);
        layers.Cut(Curves.Open(new(1, 16), new(11, 29), new(13, 46), new(25, 59), new(36, 57)), 1, Tongue.Mix(Dusk, 0.5f));
        for (int i = 0; i < 8; i++)
        {
            float x = -43 + i * 12.4f, slant = i * -0.75f;
            if (i is not (3 or 4))
                layers.Add(Tooth(x + 5, 32 + slant, -16), SKColor.Parse("FFF2D8"), 0.9f);
            layers.Add(Tooth(x, -8 + slant, 21 - i % 2 * 5), SKColor.Parse("FFF2D8"), 0.9f);
        }

        layers.Add(Polygon.Of([new(-54, -26), new(50, -32), new(52, -14), new(-52, -6)]), Paper);
        foreach (float y in (ReadOnlySpan<float>)[5, 10, 15])
            layers.Cut(Curves.Open(new(-53, -27 + y), new(51, -33 + y)), 0.7f, Paper.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(
            new(-62, -22), new(-62, -22), new(-58, -66), new(-58, -66), new(0, -76),
            new(52, -72), new(52, -72), new(60, -30), new(60, -30), new(0, -30)), leather);
        layers.Cut(Curves.Open(new(-54, -30), new(-51, -59), new(0, -68), new(46, -65), new(52, -37), new(0, -38), new(-54, -30)), 1.8f, Gold);
        foreach (var corner in (SKPoint[][])[
                [new(-58, -66), new(-44, -69), new(-58, -52)], [new(52, -72), new(38, -74), new(55, -58)],
                [new(-62, -22), new(-47, -26), new(-60, -37)], [new(60, -30), new(45, -30), new(57, -44)],
            ])
            layers.Add(Polygon.Of(corner), Gold, 0.8f);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(side * 21 - 1, -50, 12, 9), 0.7f);
            layers.Add(Curves.Closed(
                E(side, 6, -52), E(side, 6, -52), E(side, 20, -63), E(side, 37, -67),
                E(side, 37, -67), E(side, 34, -58), E(side, 20, -56)), leather.Mix(Dusk, 0.4f), 0.8f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => E(side, 21 + x, -49 + y), 8.4f, 2.2f, 5.4f, beast.Eyes, 0.26f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(E(side, 4, -38), new SKSize(1.6f, 1.1f), hole);
    }

    private static SKPath Tooth(float x, float y, float length) =>
        Curves.Closed(
            new(x - 5, y), new(x - 5, y), new(x - 3, y + length * 0.6f), new(x, y + length),
            new(x, y + length), new(x + 3, y + length * 0.6f), new(x + 5, y), new(x + 5, y));

    private static SKPoint E(float side, float x, float y) => new(side * x - 1, y);
}
