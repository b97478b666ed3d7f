using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hive in session: all hands are up.</summary>
internal sealed class HiveBody(Beast beast, SKColor straw) : IBeastBody
{
    private static readonly SKColor Honey = SKColor.Parse("F0A428"), Glass = SKColor.Parse("CDEAF6");
    private static readonly (float X, float Y, float Size)[] Bees =
        [(-46, -30, 1), (48, -38, 0.9f), (-38, 34, 1.1f), (44, 24, 1.15f), (1, 26, 1.25f)];

    public float Foot => 62;

    public void Add(Layers layers)
    {
        layers.Add(Polygon.Of([new(-48, 52), new(50, 52), new(54, 62), new(-52, 62)]), SKColor.Parse("8A5A34"));
        // Ring upon ring of straw.
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[(44, 42), (29, 45), (14, 45), (-1, 42), (-16, 37), (-30, 29), (-43, 18)])
        {
            layers.Add(Curves.Closed(
                new(1 - half, y - 9), new(1 + half, y - 9), new(5 + half, y), new(1 + half, y + 9),
                new(1 - half, y + 9), new(-3 - half, y)), straw.Mix(Dusk, MathF.Max(y, 0) * 0.003f));
            for (float x = -half + 4; x < half; x += 9)
                layers.Cut(Curves.Open(new(x + 3, y - 8), new(x, y + 8)), 0.8f, straw.Mix(Dusk, 0.45f));
        }

        layers.Add(Curves.Closed(
            [new(-10, -58), new(14, -58), new(20, -46), .. Fur.Tufts(new(18, -42), new(-14, -42), 4, 7), new(-18, -46)]), Honey, 0.9f);
        layers.Add(Curves.Oval(1, 30, 19, 22), SKColor.Parse("3A1C14"));
        foreach (var (x, y, size) in Bees)
            AddBee(layers, x, y, size);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var line = Brush.Solid(Ink).Line(1.1f);
        foreach (var (x, y, size) in Bees)
        {
            foreach (float side in Sides)
                BeastEye.Draw(
                    canvas, (across, down) => new(x + side * (4.2f * size + across), y - 3 * size + down), 3 * size,
                    0.6f, 2.5f * size, beast.ColourOf("eyes", SKColor.Parse("5A3420")), 0.56f, glows: false);
            using var mouth = Curves.Open(new(x - 2.6f * size, y + 3.4f * size), new(x, y + 2 * size), new(x + 2.6f * size, y + 3.4f * size));
            canvas.DrawPath(mouth, line);
        }
    }

    private static void AddBee(Layers layers, float x, float y, float size)
    {
        SKPoint B(float across, float down) => new(x + across * size, y + down * size);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(B(side * 4, 0), B(side * 12, -13), B(side * 23, -13), B(side * 22, -1), B(side * 10, 6)), Glass, 0.9f);
            // One hand is up.
            layers.Add(Limb.Along(
                (B(side * 7, 5), 1.5f * size), (B(side * 13, side > 0 ? -6 : 9), 1.3f * size),
                (B(side * 11, side > 0 ? -18 : 13), 1.9f * size)), Ink.Mix(SKColors.White, 0.15f), 0.6f);
        }

        layers.Add(Curves.Closed(B(-9, 2), B(9, 2), B(9, 14), B(0, 21), B(-9, 14)), Honey, 0.9f);
        foreach (float band in (ReadOnlySpan<float>)[8, 14])
            layers.Tint(Polygon.Of([B(-12, band), B(12, band), B(12, band + 3), B(-12, band + 3)]), Ink);
        foreach (float side in Sides)
            layers.Add(Tail.Along((B(side * 3, -8), 0.9f), (B(side * 6, -14), 0.8f), (B(side * 10, -16), 1.3f)), Ink, 0.5f);
        layers.Add(Curves.Oval(x, y - 1.4f * size, 9.6f * size, 8.8f * size), Honey.Mix(SKColors.White, 0.15f), 0.9f);
    }
}
